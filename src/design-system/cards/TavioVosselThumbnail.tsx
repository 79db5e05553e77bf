/*
 * Draws a card's front from its small picture and holds the printed info back until ThumbnailArt
 * reports that loading has ended. The cell's layout goes to useCardScale, whose scale then sizes
 * the info.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Vossel } from '@/domain/cards';
import { widthRatioForVossel } from '../tokens';
import { ThumbnailArt } from './ThumbnailArt';
import { useCardScale } from './useCardScale';
import type { BandedVossel } from './VosselBand';
import { VosselInfo } from './VosselInfo';

interface TavioVosselThumbnailProps {
  /**
   * A whole Vossel fits this type as well, so the info gets vosselNo cleared: the picture stands
   * for the collection, not for one copy with a serial.
   */
  vossel: Omit<BandedVossel, 'vosselNo'> & Pick<Vossel, 'thumbnailImage'>;
  isBandActive?: boolean;
}

/** The front of a collection in a grid. */
export function TavioVosselThumbnail({ vossel, isBandActive = false }: TavioVosselThumbnailProps) {
  const { thumbnailImage, member, collectionNo } = vossel;
  const { scale, onLayout } = useCardScale();
  // Stays true when the cell is given another card, whose info then shows at once.
  const [hasLoaded, setHasLoaded] = useState(false);
  return (
    <View onLayout={onLayout} style={styles.card}>
      <ThumbnailArt
        source={thumbnailImage}
        label={`${member} ${collectionNo}`.trim()}
        onLoadEnd={() => setHasLoaded(true)}
      />
      {hasLoaded && (
        <VosselInfo
          vossel={{ ...vossel, vosselNo: undefined }}
          scale={scale}
          isFront
          isBandActive={isBandActive}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: widthRatioForVossel },
});
