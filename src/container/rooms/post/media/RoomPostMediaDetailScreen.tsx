/*
 * Shows the media in a zoomable carousel with a page count above and a save button below. The
 * carousel reports its page to the screen, which needs it for the count and for saving the current
 * item. Saving itself is left to useSaveRoomMedia, whose state decides whether the choice sheet,
 * the permission overlay or the loading sign is on screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { GeneralZoomableCarousel } from '@/design-system/components/mediaCarousel';
import { SaveIcon } from '@/design-system/icons';
import { TavioLoading } from '@/design-system/overlays/loading';
import {
  PERMISSION_REQUEST_TYPE,
  PermissionRequestOverlay,
} from '@/design-system/overlays/permission';
import { DownloadMediaOptionBottomSheet } from '@/design-system/overlays/sheet';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { permissions } from '@/platform/permissions';
import { useSaveRoomMedia } from './useSaveRoomMedia';

/** A post's pictures and videos over the whole screen, to look at closely and to keep. */
export default function RoomPostMediaDetailScreen({
  navigation,
  route,
}: MainScreenProps<'RoomPostMediaDetailScreen'>) {
  const { mediaList, initialPage, logParams } = route.params;
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  // Counted from zero, and started from the same value as the carousel so that the two agree
  // before the first swipe. With page 2 of five media the title reads 3/5 and "current" is
  // mediaList.slice(2, 3), a list of one, as save takes a list.
  const [page, setPage] = useState(initialPage);
  // Gets the whole route parameters, so it saves from the same mediaList that the carousel shows.
  const saving = useSaveRoomMedia(route.params);
  const { gallery } = saving;

  // An effect event reads the current logParams without being a dependency, so the view is logged
  // on mount and not again when they change.
  const onView = useEffectEvent(() =>
    logEvent(ANALYTICS_EVENT_KEY.VIEW_ROOM_FEED_CONTENT_DETAIL, logParams),
  );
  useEffect(() => onView(), []);

  return (
    <View style={SCREEN_STYLE.container}>
      <GeneralZoomableCarousel
        mediaList={mediaList}
        initialPage={initialPage}
        onIndexChanged={setPage}
      />
      <View style={[styles.bar, { top }]}>
        <AppBar
          variant={AppBarVariant.BACK_TITLE}
          onLeftClick={navigation.goBack}
          title={
            <Text role="heading" style={tavioTypography.SubtitleSB16}>
              <Text style={styles.page}>{page + 1}</Text>/{mediaList.length}
            </Text>
          }
        />
      </View>
      <Pressable
        role="button"
        aria-label={t('SAVE')}
        onPress={() => void saving.pressDownload()}
        style={({ pressed }) => [styles.save, { bottom: bottom + 16 }, pressed && styles.pressed]}
      >
        <SaveIcon width={28} color={tavioColors.Mono0} />
      </Pressable>
      <DownloadMediaOptionBottomSheet
        isVisible={saving.isChoosing}
        close={saving.stopChoosing}
        onDownloadCurrent={() => saving.save(mediaList.slice(page, page + 1))}
        onDownloadAll={() => saving.save(mediaList)}
      />
      {gallery.isRefused && (
        <PermissionRequestOverlay
          type={PERMISSION_REQUEST_TYPE.GALLERY}
          onAllowClick={() => {
            // Access is changed in the phone's settings, outside this screen. The question is then
            // forgotten just as on closing, so the fan presses save again after coming back.
            permissions.openAppSettings();
            gallery.forget();
          }}
          onCloseClick={gallery.forget}
        />
      )}
      {saving.isSaving && <TavioLoading />}
    </View>
  );
}

/**
 * The bar lies over the carousel. With box-none it takes no touches itself, so swipes beside its
 * contents reach the pictures while the back button still works.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', width: '100%', pointerEvents: 'box-none' },
  page: { color: tavioColors.Violet300 },
  save: { position: 'absolute', right: 8, padding: 8 },
  pressed: { opacity: 0.6 },
});
