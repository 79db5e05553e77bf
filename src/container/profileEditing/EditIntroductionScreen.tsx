/*
 * Edits the signed-in user's bio in local state and sends it when the save button is pressed.
 * After a successful save the profile is read again before the screen goes back, so that the page
 * beneath can show the new text. A failed save leaves the screen open with the typed text and a
 * toast. The export is wrapped in a suspense fallback because the profile has to be there before
 * the first render.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { usePostStatusMessage } from '@/data/profile';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { withSuspenseFallback } from '@/design-system/components/failure';
import { ExpandedTextField } from '@/design-system/components/input';
import { KeyboardAvoidingContainer } from '@/design-system/components/keyboard';
import { LoadingPage } from '@/design-system/components/loading';
import { useIfStillHere } from '@/design-system/hooks/useIfStillHere';
import { TavioLoading } from '@/design-system/overlays/loading';
import { SCREEN_STYLE } from '@/design-system/theme';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { MainScreenProps } from '@/navigation/main/mainRoutes';
import { ToastStatus, useToastStore } from '@/stores';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { BIO_HEIGHT } from './bio';
import { useMyProfile } from './useMyProfile';

const MAX_LENGTH = 100;

/** Writes the bio that the artist's fans read. */
function EditIntroductionScreen({ navigation }: MainScreenProps<'EditIntroductionScreen'>) {
  const { t } = useTranslation();
  const { profile, refetchProfile } = useMyProfile();
  // The profile fills the state only at the first render. A later refetch, such as the one after a
  // failed save, does not overwrite what the user has typed.
  const [bio, setBio] = useState(profile.statusMessage ?? '');
  const { updateStatusMessage } = usePostStatusMessage();
  const showToast = useToastStore((state) => state.showToast);
  const ifStillHere = useIfStillHere();

  const [isSaving, save] = useOneAtATime(async () => {
    try {
      // The text goes out as it stands in the state, an empty one included. Line breaks that were
      // typed or pasted are gone by then: a pasted "a", a break and "b" have become "ab" in
      // onChangeText.
      await updateStatusMessage({ statusMessage: bio });
    } catch {
      showToast({ type: ToastStatus.INFO, message: t('SNACKBAR_FAIL') });
      // Only the answer may have got lost.
      void refetchProfile();
      // Leaves before the steps below, so a failed save neither goes back nor is logged.
      return;
    }
    await refetchProfile();
    // The user may have left this screen while the save was running. Going back without this check
    // would then close another page.
    ifStillHere(navigation.goBack);
    logEvent(ANALYTICS_EVENT_KEY.CLICK_PROFILE_BIO_CTA);
  });

  return (
    <SafeAreaView style={SCREEN_STYLE.container}>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <KeyboardAvoidingContainer keyboardVerticalAndroidOffset={0} style={styles.page}>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <Text role="heading" style={styles.title}>
            {t('WRITE_BIO_TITLE')}
          </Text>
          <ExpandedTextField
            value={bio}
            onChangeText={(text) => setBio(text.replace(/[\r\n]/g, ''))}
            height={BIO_HEIGHT}
            placeholder={t('WRITE_BIO_PLACEHOLDER')}
            autoFocus
            showTextLength
            maxLength={MAX_LENGTH}
          />
        </ScrollView>
        <View style={styles.footer}>
          <SolidButton text={t('SAVE')} onPress={() => void save()} />
        </View>
      </KeyboardAvoidingContainer>
      {isSaving && <TavioLoading />}
    </SafeAreaView>
  );
}

export default withSuspenseFallback(EditIntroductionScreen, LoadingPage);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 24, paddingHorizontal: 16, paddingVertical: 16 },
  title: { ...tavioTypography.LargetitleSB24, color: tavioColors.Mono100 },
  footer: { flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12 },
});
