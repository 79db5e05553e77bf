/*
 * Puts one badge on a page of its own, in three layers. The outer component checks the id of the
 * route and leaves when there is none; the page reads the badge by that id and shows a loading
 * page until it has come; the bar on top owns the star and the question that may follow a press on
 * it. Saving, sharing and the gallery permission come from the page's view model, whereas the main
 * badge has its own hook, so the two flows share nothing but the badge.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { withErrorBoundary } from '@/design-system/components/failure';
import { LoadingPage } from '@/design-system/components/loading';
import { StarIcon, StarredIcon } from '@/design-system/icons';
import { Dialog, DialogCheckButton } from '@/design-system/overlays/dialog';
import { TavioLoading } from '@/design-system/overlays/loading';
import {
  PERMISSION_REQUEST_TYPE,
  PermissionRequestOverlay,
} from '@/design-system/overlays/permission';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { BadgeDetail } from '@/domain/badges';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { MyBadgeDetailFooter } from './MyBadgeDetailFooter';
import { MyBadgeDetailItem } from './MyBadgeDetailItem';
import { useMainBadge } from './useMainBadge';
import { useMyBadgeDetailViewModel } from './useMyBadgeDetailViewModel';

type Props = MainScreenProps<'MyBadgeDetailScreen'>;

/** One badge of the fan: to make it the main one, to save its picture and to share it. */
function MyBadgeDetailScreen({ navigation, route }: Props) {
  // The parameters may be absent, so the id is read with care and everything below allows for its
  // lack.
  const id = route.params?.id;
  // With no screen to go back to, the list takes this screen's place. It replaces rather than
  // pushes, so that going back from the list does not lead here again.
  const leave = useEffectEvent(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace('MyBadgeScreen');
  });
  // Leaving is a change of navigation state, which must not happen while rendering; so it waits
  // for the effect, and null is drawn until then.
  useEffect(() => {
    if (!id) leave();
  }, [id]);

  return id ? <BadgePage id={id} onBack={navigation.goBack} /> : null;
}

/**
 * Separate from the screen because hooks cannot be called conditionally: this way the badge is
 * requested only once there is an id.
 */
function BadgePage({ id, onBack }: { id: Props['route']['params']['id']; onBack: () => void }) {
  const { badgeData: badge, ...page } = useMyBadgeDetailViewModel(id);
  // Past this line the badge is there, so the bar is first mounted with a real badge and its hook
  // can take its starting state from pinnedAt.
  if (!badge) return <LoadingPage />;

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <MainBadgeBar badge={badge} onBack={onBack} />
      <MyBadgeDetailItem
        title={badge.title}
        image={badge.image}
        badgeCategory={badge.badgeCategory}
        season={badge.season}
        acquiredUserCount={badge.acquiredUserCount}
      />
      <MyBadgeDetailFooter
        grantedAt={badge.grantedAt}
        onSaveClick={() => void page.onSaveClick()}
        onShareClick={page.onShareClick}
      />
      {page.isSaving && <TavioLoading />}
      {page.showPermissionRequestOverlay && (
        <PermissionRequestOverlay
          type={PERMISSION_REQUEST_TYPE.GALLERY}
          onAllowClick={page.onPermissionRequestAllowClick}
          onCloseClick={page.onPermissionRequestCloseClick}
        />
      )}
    </SafeAreaView>
  );
}

/** The star at its end tells whether this is the main badge, and changes that. */
function MainBadgeBar({ badge, onBack }: { badge: BadgeDetail; onBack: () => void }) {
  const { t } = useTranslation();
  // A press on the star may open the question instead of changing the badge at once; the dialog
  // below is drawn only while isAsking holds.
  const { isPinned, onPress, question } = useMainBadge(badge);
  return (
    <>
      <AppBar
        variant={AppBarVariant.BACK_TITLE}
        title=""
        onLeftClick={onBack}
        Icon={isPinned ? StarredIcon : StarIcon}
        iconProps={{ color: isPinned ? tavioColors.Yellow500 : tavioColors.Mono300 }}
        iconLabel={t(isPinned ? 'REMOVE_MAIN_BADGE' : 'SET_MAIN_BADGE')}
        onRightClick={onPress}
      />
      {question.isAsking && (
        <Dialog
          buttonVariant="double"
          title={t('ACTIVITY_MAIN_BADGE_CHANGE_TITLE')}
          description={t('ACTIVITY_MAIN_BADGE_CHANGE_DESC')}
          onLeftButtonPress={question.onCancel}
          onRightButtonPress={question.onConfirm}
        >
          <DialogCheckButton isChecked={question.isChecked} onCheckClick={question.onCheck} />
        </Dialog>
      )}
    </>
  );
}

export default withErrorBoundary(MyBadgeDetailScreen);
