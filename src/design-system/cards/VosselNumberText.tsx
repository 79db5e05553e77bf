/*
 * Sets the collection's number and a copy's serial side by side in the card's text colour. Both
 * ignore the phone's font size setting, since they have to fit art that grows with scale alone.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Vossel } from '@/domain/cards';
import { size } from '../theme';
import { tavioTypography } from '../tokens';
import { getFormattedVosselNumber } from './vosselRules';

interface VosselNumberTextProps {
  vossel: Pick<Vossel, 'collectionNo' | 'textColor'> & Partial<Pick<Vossel, 'vosselNo'>>;
  scale: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The number of the collection and, for one copy of it, its serial. */
export function VosselNumberText({ vossel, scale, containerStyle }: VosselNumberTextProps) {
  const { collectionNo, vosselNo, textColor } = vossel;
  // The transform changes how large the row is drawn, not the room it takes in the layout.
  // containerStyle comes last, so it can replace the width and height. A serial of 0 counts as
  // none, and Boolean keeps that 0 from being rendered itself.
  return (
    <View style={[styles.row, { gap: 4 * scale, transform: [{ scale }] }, containerStyle]}>
      <Text allowFontScaling={false} style={[styles.collection, { color: textColor }]}>
        {collectionNo}
      </Text>
      {Boolean(vosselNo) && (
        <Text allowFontScaling={false} style={[styles.serial, { color: textColor }]}>
          {`#${getFormattedVosselNumber(vosselNo!)}`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...size.VOSSEL_NUMBER_TEXT_CONTAINER_STYLE, flexDirection: 'row' },
  collection: { ...tavioTypography.VosselB15, top: 1 },
  serial: { ...tavioTypography.DotN16, top: 1 },
});
