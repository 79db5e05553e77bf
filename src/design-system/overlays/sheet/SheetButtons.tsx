import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SolidButton } from '../../components/buttons/SolidButton';

export interface SheetButtonsProps {
  /** The main button exists only with a text, and so does the secondary one. */
  ctaText?: string;
  ctaDisabled?: boolean;
  onCTAPress: () => void;
  secondaryButtonText?: string;
  secondaryButtonDisabled?: boolean;
  /** Called while the sheet stays where it is. */
  secondaryButtonClick?: () => void;
  secondaryButtonStyle?: StyleProp<ViewStyle>;
}

export function SheetButtons({
  ctaText,
  ctaDisabled,
  onCTAPress,
  secondaryButtonText,
  secondaryButtonDisabled,
  secondaryButtonClick,
  secondaryButtonStyle,
}: SheetButtonsProps) {
  if (!ctaText && !secondaryButtonText) return null;
  return (
    <View style={styles.row}>
      {secondaryButtonText ? (
        <SolidButton
          color="Secondary"
          text={secondaryButtonText}
          disabled={secondaryButtonDisabled}
          onPress={() => secondaryButtonClick?.()}
          containerStyle={secondaryButtonStyle}
        />
      ) : null}
      {ctaText ? <SolidButton text={ctaText} disabled={ctaDisabled} onPress={onCTAPress} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
});
