/*
 * Shows an album with one button, in two variants chosen by the step: one offers to register it,
 * the other says that the fan has it already. What the button does lies in useRegisterMelodex,
 * which returns the handler and a flag for the loading overlay. The view itself logs its
 * appearance, draws the texts and offers the way back.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DownloadStep } from '@/constants/enumerations';
import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { AppBar, AppBarVariant } from '@/design-system/components/appBar';
import { SolidButton } from '@/design-system/components/buttons';
import { Picture } from '@/design-system/components/images';
import { TavioLoading } from '@/design-system/overlays/loading';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { useRegisterMelodex, type RegistrationProps } from './useRegisterMelodex';

/**
 * The nickname is for display. The other props are those of the registration and go to its hook as
 * they come.
 */
interface MelodexDownloadConfirmViewProps extends RegistrationProps {
  nickname: string;
}

/** Shows the album whose code has been read, and registers it or tells that it is the fan's already. */
export function MelodexDownloadConfirmView({
  nickname,
  ...registration
}: MelodexDownloadConfirmViewProps) {
  const { melodex, step, logMelodexEvent } = registration;
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { isRegistering, handleRegisterButton } = useRegisterMelodex(registration);
  // The download screen draws this view for every step except progress and complete, so whatever
  // isn't DOWNLOAD_CONFIRM here is treated as an album registered before.
  const isNew = step === DownloadStep.DOWNLOAD_CONFIRM;

  const logView = useEffectEvent(() =>
    logMelodexEvent(
      isNew
        ? ANALYTICS_EVENT_KEY.VIEW_MELODEX_REGISTER
        : ANALYTICS_EVENT_KEY.VIEW_MELODEX_ALREADY_REGISTER,
    ),
  );
  // Runs on mounting alone, so the view is logged once, with the step that it opened with, even if
  // the step changes while it stays.
  useEffect(() => logView(), []);

  // Both variants share one handler. Telling a new album from a registered one is therefore up to
  // useRegisterMelodex, which receives the step as well.
  return (
    <>
      <AppBar variant={AppBarVariant.BACK} onLeftClick={navigation.goBack} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.side}>
          <Picture
            source={melodex.image.melodexThumbnail}
            contentFit="contain"
            accessibilityLabel={melodex.title}
            style={styles.product}
          />
        </View>
        <View role="heading">
          <Text style={[styles.title, styles.nickname]}>{nickname}</Text>
          <Text style={styles.title}>
            {t(
              isNew
                ? 'MELODEX_DOWNLOAD_ONBOARDING_TITLE'
                : 'MELODEX_DOWNLOAD_ONBOARDING_TITLE_REGISTERED',
            )}
          </Text>
        </View>
        <Text style={styles.description}>{t('MELODEX_DOWNLOAD_ONBOARDING_DESC')}</Text>
      </ScrollView>
      <View style={styles.footer}>
        <SolidButton
          text={t(isNew ? 'MELODEX_DOWNLOAD_ONBOARDING_CTA' : 'CONFIRM')}
          onPress={handleRegisterButton}
        />
      </View>
      {isRegistering && <TavioLoading isDelay={false} />}
    </>
  );
}

/**
 * The content's padding and the side margins take 2 * (16 + 84) = 200 of the width. A width of 390
 * leaves a picture 190 wide and 190 * 54 / 35, about 293, high. From 430 on it stays at 230.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 40, paddingBottom: 16, paddingHorizontal: 16 },
  side: { alignItems: 'center', marginBottom: 40, marginHorizontal: 84 },
  product: {
    width: '100%',
    maxWidth: 230,
    aspectRatio: 35 / 54,
    borderWidth: 1,
    borderColor: tavioColors.Mono750,
    borderRadius: 12,
  },
  title: { ...tavioTypography.LargetitleSB24, textAlign: 'center' },
  nickname: { color: tavioColors.Violet300 },
  description: {
    ...tavioTypography.BodyR14,
    marginTop: 12,
    color: tavioColors.Mono400,
    textAlign: 'center',
  },
  footer: { paddingHorizontal: 16, paddingVertical: 12 },
});
