import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SolidButton, TextButton } from '../../components/buttons';
import { BalancedText } from '../../components/texts';
import { tavioColors, tavioTypography } from '../../tokens';
import { BackDropWrapper } from '../dialog';

interface RequestPermissionScreenProps {
  titleTextKey: string;
  subtitleTextKey: string;
  allowTextKey: string;
  closeTextKey: string;
  onPressAllow: () => void;
  onPressClose: () => void;
}

/** Covers a screen that can't work without a permission. Only its two buttons lead on. */
export function RequestPermissionScreen({
  titleTextKey,
  subtitleTextKey,
  allowTextKey,
  closeTextKey,
  onPressAllow,
  onPressClose,
}: RequestPermissionScreenProps) {
  const { t } = useTranslation();
  return (
    <BackDropWrapper wrapperStyle={styles.layer}>
      <View style={styles.texts}>
        <BalancedText role="heading" style={styles.title}>
          {t(titleTextKey)}
        </BalancedText>
        <BalancedText style={styles.subtitle}>{t(subtitleTextKey)}</BalancedText>
      </View>
      <SolidButton
        text={t(allowTextKey)}
        onPress={() => onPressAllow()}
        containerStyle={styles.allow}
      />
      <TextButton
        text={t(closeTextKey)}
        size="SB16"
        color="Secondary"
        onPress={() => onPressClose()}
      />
    </BackDropWrapper>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 10, alignItems: 'center', justifyContent: 'center', gap: 20 },
  texts: { alignItems: 'center', gap: 12, paddingHorizontal: 24 },
  title: { ...tavioTypography.LargetitleSB24, textAlign: 'center' },
  subtitle: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, textAlign: 'center' },
  allow: { flexGrow: 0, flexBasis: 'auto', width: 164, margin: 12 },
});
