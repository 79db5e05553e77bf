import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { WarningMark } from '../../icons';
import { tavioColors, tavioTypography } from '../../tokens';
import { SolidButton } from '../buttons/SolidButton';
import { VerticalSpacer } from '../spacers';

interface ErrorOccurredContentProps {
  /** Without it there is no button. */
  onRefresh?: () => void;
}

/** Tells that a page could not be loaded. */
export function ErrorOccurredContent({ onRefresh }: ErrorOccurredContentProps) {
  const { t } = useTranslation();
  return (
    <View role="alert" style={styles.content}>
      <WarningMark color={tavioColors.Yellow600} />
      <VerticalSpacer size={32} />
      <Text role="heading" style={styles.title}>
        {t('LOAD_FAILED_TITLE')}
      </Text>
      <VerticalSpacer size={12} />
      <Text style={styles.subtitle}>{t('LOAD_FAILED_SUBTITLE')}</Text>
      <VerticalSpacer size={48} />
      {onRefresh && (
        <SolidButton
          text={t('LOAD_FAILED_CTA')}
          color="Secondary"
          containerStyle={styles.button}
          onPress={() => onRefresh()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...tavioTypography.TitleSB20, textAlign: 'center' },
  subtitle: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, textAlign: 'center' },
  button: { flexGrow: 0, flexBasis: 'auto', width: 164 },
});
