/*
 * Shows what is known of the fan, two notification switches and the row that starts the deletion
 * of the account. The state comes from useMyPageAccountViewModel, and the screen turns its flags
 * into dialogs and a loading overlay. The switches differ in kind: the one for push opens the
 * system's settings and mirrors what they allow, while the one for marketing changes the account.
 * A deletion goes from the row to a dialog, whose first button stays disabled until the box is
 * ticked, and from there to the overlay.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { parseMarketingConsentDate } from '@/container/marketingConsent';
import { openNotificationSettings } from '@/core/push';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { Switch } from '@/design-system/components/controls';
import { Dialog } from '@/design-system/overlays/dialog';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { MenuSection } from '../menu/MenuSection';
import { MyPageRowButton } from '../menu/MyPageRowButton';
import { AccountInfoRow } from './AccountInfoRow';
import { DeleteAccountDialogContent } from './DeleteAccountDialogContent';
import { NotiInfoRow } from './NotiInfoRow';
import { useMyPageAccountViewModel } from './useMyPageAccountViewModel';

/** How the fan signs in, what they are told, and the way out. */
export default function MypageAccount({ navigation }: MainScreenProps<'MyAccount'>) {
  const { t } = useTranslation();
  const account = useMyPageAccountViewModel();
  // Until the fan's data are there, the empty object leaves all four undefined. The page then
  // draws the e-mail and birth rows with empty texts, names "E-mail" as the way of signing in and
  // shows the marketing switch as off. The next render with data corrects this.
  const { email, birth, wasAbsLinked, marketingConsentDate } = account.meData ?? {};

  // A birth of 1999-01-31 reads 1999.01.31. A consent is known by its date: with one, the switch
  // is on and the row tells the day. In the marketing dialog the primary button gets
  // onPressMarketingConsentModalCancelButton, which cancels the consent and not the dialog; "NO"
  // merely hides the dialog. In the deletion dialog the handler with Cancel in its name does close
  // it. The tick is negated here because the checkbox only reports a press. The loading overlay
  // stands last, so that it covers whatever is drawn before it.
  return (
    <SafeAreaView edges={['top']} style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <MenuSection title={t('MYPAGE_ACCOUNT_TITLE')}>
          {!wasAbsLinked && (
            <AccountInfoRow title={t('MYPAGE_ACCOUNT_SUBTITLE1')} description={email ?? ''} />
          )}
          <AccountInfoRow
            title={t('MYPAGE_ACCOUNT_SUBTITLE2')}
            description={wasAbsLinked ? 'Abstract' : 'E-mail'}
          />
          <AccountInfoRow
            title={t('MYPAGE_ACCOUNT_SUBTITLE3')}
            description={birth?.replaceAll('-', '.') ?? ''}
          />
        </MenuSection>
        <MenuSection title={t('MYPAGE_ACCOUNT_NOTI')}>
          <NotiInfoRow
            title={t('MYPAGE_ACCOUNT_NOTI_PUSH')}
            rightComponent={
              <Switch
                size="medium"
                aria-label={t('MYPAGE_ACCOUNT_NOTI_PUSH')}
                isOn={account.isPushOn}
                onToggle={openNotificationSettings}
              />
            }
          />
          <NotiInfoRow
            title={t('MYPAGE_ACCOUNT_NOTI_MARKETING')}
            subTitle={
              marketingConsentDate &&
              t('MYPAGE_ACCOUNT_NOTI_MARKETING_DATE', {
                agreeDate: parseMarketingConsentDate(marketingConsentDate),
              })
            }
            rightComponent={
              <Switch
                size="medium"
                aria-label={t('MYPAGE_ACCOUNT_NOTI_MARKETING')}
                isOn={marketingConsentDate !== undefined}
                onToggle={account.onPressMarketingConsentSwitchButton}
              />
            }
          />
        </MenuSection>
        <View style={styles.divider} />
        <MyPageRowButton
          title={t('MYPAGE_ACCOUNT_BTN_DELETE')}
          onPress={account.onPressDeleteAccountButton}
        />
      </ScrollView>
      {account.isMarketingConsentModalVisible && (
        <Dialog
          title={t('MYPAGE_ACCOUNT_MARKETING_MODAL_TITLE')}
          description={t('MYPAGE_ACCOUNT_MARKETING_MODAL_DESC')}
          buttonVariant="double"
          buttonDirection="column"
          leftButtonType="Primary"
          leftButtonText={t('MYPAGE_ACCOUNT_MARKETING_MODAL_CONFIRM_CTA')}
          onLeftButtonPress={account.onPressMarketingConsentModalCancelButton}
          rightButtonType="Secondary"
          rightButtonText={t('NO')}
          onRightButtonPress={() => account.setIsMarketingConsentModalVisible(false)}
        />
      )}
      {account.isDeleteAccountModalVisible && (
        <Dialog
          title={t('MYPAGE_ACCOUNT_DELETE_MODAL_TITLE')}
          description={t('MYPAGE_ACCOUNT_DELETE_MODAL_DESC')}
          onView={account.onViewDeleteAccountModal}
          buttonVariant="double"
          buttonDirection="column"
          leftButtonType="Primary"
          leftButtonText={t('MYPAGE_ACCOUNT_DELETE_CTA')}
          leftButtonDisabled={!account.isDeleteAccountAgreed}
          onLeftButtonPress={() => void account.onPressDeleteAccountModalConfirmButton()}
          rightButtonType="Secondary"
          rightButtonText={t('CANCEL')}
          onRightButtonPress={account.onPressDeleteAccountModalCancelButton}
        >
          <DeleteAccountDialogContent
            isChecked={account.isDeleteAccountAgreed}
            onCheckClick={() => account.setIsDeleteAccountAgreed(!account.isDeleteAccountAgreed)}
          />
        </Dialog>
      )}
      {account.isDeleting && <TavioLoading isDelay={false} />}
    </SafeAreaView>
  );
}

/**
 * The SafeAreaView leaves the bottom edge alone, so this padding keeps the deletion row clear of
 * it when scrolled to the end.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 48 },
  divider: {
    height: 1,
    marginHorizontal: 20,
    marginVertical: 8,
    backgroundColor: tavioColors.Mono750,
  },
});
