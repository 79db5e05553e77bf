/*
 * Draws the band's picture over the front and, on top, a row with the member's name, the number
 * and the artist's mark. The row is laid out at the design's size and scaled as a whole, within
 * the strip that VosselInfoLayout places and turns upright.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import type { Vossel } from '@/domain/cards';
import { Picture, useArtistMark } from '../components/images';
import { tavioTypography } from '../tokens';
import { VosselInfoLayout } from './VosselInfoLayout';
import { VosselNumberText } from './VosselNumberText';

/**
 * The serial is optional because thumbnails show a collection; VosselNumberText leaves it out
 * then.
 */
export type BandedVossel = Pick<
  Vossel,
  'bandImageUrl' | 'member' | 'collectionNo' | 'textColor' | 'artist'
> &
  Partial<Pick<Vossel, 'vosselNo'>>;

interface VosselBandProps {
  vossel: BandedVossel;
  scale: number;
}

/** The band of the card's member, laid over the whole front. */
export function VosselBand({ vossel, scale }: VosselBandProps) {
  const { bandImageUrl, member, textColor, artist } = vossel;
  // Until there is a mark, the strip keeps its place at an opacity of 0, so that name, number and
  // mark appear together.
  const mark = useArtistMark('vossel-mark', artist?.name ?? '');
  // The number gets a scale of 1 because the row's transform already covers it. Passing scale on
  // would apply it twice: at 0.5 the number would shrink to a quarter.
  return (
    <View style={styles.band}>
      <Picture
        source={bandImageUrl}
        contentFit="contain"
        accessibilityLabel=""
        style={StyleSheet.absoluteFill}
      />
      <VosselInfoLayout scale={scale} containerStyle={{ opacity: mark ? 1 : 0 }}>
        <View style={[styles.row, { transform: [{ scale }] }]}>
          <Text
            allowFontScaling={false}
            numberOfLines={1}
            style={[styles.member, { color: textColor }]}
          >
            {member}
          </Text>
          <VosselNumberText vossel={vossel} scale={1} containerStyle={styles.number} />
          <View style={styles.mark}>
            {mark && (
              <SvgXml
                aria-hidden
                xml={mark}
                color={textColor}
                width="100%"
                height="100%"
                preserveAspectRatio="xMaxYMid"
              />
            )}
          </View>
        </View>
      </VosselInfoLayout>
    </View>
  );
}

const ROW_HEIGHT = 16;

/**
 * Name and mark both have flex 1, which keeps the number in the row's middle however long the name
 * is. If the number is 86 wide, each side gets 150 of the 386.
 */
const styles = StyleSheet.create({
  band: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', width: 386, height: ROW_HEIGHT },
  member: { ...tavioTypography.VosselB15, flex: 1 },
  number: { width: 'auto', height: ROW_HEIGHT },
  mark: { flex: 1, height: ROW_HEIGHT },
});
