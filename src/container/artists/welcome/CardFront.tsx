import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { heightRatioForVossel, tavioTypography } from '@/design-system/tokens';
import type { Vossel } from '@/domain/cards';

/** The card is designed at this width, with the middle of its number at this point of the edge. */
const DESIGN_WIDTH = 300;
const NUMBER = { x: 284, y: 231, width: 410, height: 32 };

interface CardFrontProps {
  vossel: Vossel;
  width: number;
}

/** A card's front. Until its picture is there, the member's name stands on the card's own colours. */
export function CardFront({ vossel, width }: CardFrontProps) {
  const { member, collectionNo, vosselNo, textColor, accentColor, backgroundColor } = vossel;
  const scale = width / DESIGN_WIDTH;
  const numberPlace = {
    left: NUMBER.x * scale - NUMBER.width / 2,
    top: NUMBER.y * scale - NUMBER.height / 2,
    transform: [{ rotate: '90deg' }, { scale }],
  };
  return (
    <View style={[styles.card, { width, height: width * heightRatioForVossel }]}>
      <LinearGradient
        colors={[accentColor, backgroundColor]}
        end={{ x: 0.6, y: 1 }}
        style={[StyleSheet.absoluteFill, styles.cover]}
      >
        <Text style={[tavioTypography.DisplayB20, { color: textColor }]}>{member}</Text>
      </LinearGradient>
      <Image
        source={vossel.frontImage}
        priority="high"
        transition={200}
        accessibilityLabel={`${member} ${collectionNo}`}
        style={StyleSheet.absoluteFill}
      />
      {vossel.artist?.category === 'A' && (
        <View style={[styles.number, numberPlace]}>
          <Text style={[tavioTypography.VosselB15, { color: textColor }]}>{collectionNo}</Text>
          <Text style={[tavioTypography.DotN16, { color: textColor }]}>
            #{String(vosselNo).padStart(6, '0')}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 16 },
  cover: { alignItems: 'center', justifyContent: 'center' },
  number: {
    position: 'absolute',
    width: NUMBER.width,
    height: NUMBER.height,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
});
