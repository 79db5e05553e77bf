import type { ReactElement } from 'react';
import { StyleSheet, Text, View, type Role } from 'react-native';
import { tavioColors, tavioTypography } from '../../tokens';
import { SolidButton, type SolidButtonProps } from '../buttons/SolidButton';
import { VerticalSpacer } from '../spacers';

interface PageReportProps {
  /** One of the large marks. */
  mark: ReactElement;
  title?: string;
  description?: string;
  buttonText: string;
  buttonColor?: SolidButtonProps['color'];
  /** Without it there is no button. */
  onPress?: () => void;
  role?: Role;
}

/** Says in the middle of a page how something went. */
export function PageReport({
  mark,
  title,
  description,
  buttonText,
  buttonColor,
  onPress,
  role,
}: PageReportProps) {
  return (
    <View role={role} style={styles.content}>
      {mark}
      <VerticalSpacer size={32} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <VerticalSpacer size={12} />
      <Text style={styles.description}>{description}</Text>
      <VerticalSpacer size={48} />
      {onPress && (
        <SolidButton
          text={buttonText}
          color={buttonColor}
          containerStyle={styles.button}
          onPress={() => onPress()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...tavioTypography.TitleSB20, textAlign: 'center' },
  description: { ...tavioTypography.BodyR14, color: tavioColors.Mono400, textAlign: 'center' },
  button: { flexGrow: 0, flexBasis: 'auto', width: 164 },
});
