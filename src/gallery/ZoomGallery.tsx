import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ZoomableCarousel } from '@/design-system/components/zoomableCarousel';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

const PICTURES = [
  { uri: '/assets/cards/vellora-aurora01-mireth-101d.webp', alt: 'Mireth' },
  { uri: '/assets/image-main-header-vellora.webp', alt: 'The stage' },
  { uri: '/assets/member-vellora-senoa.webp', alt: 'Senoa' },
  { uri: '/assets/image-switch-pyxane.webp', alt: 'Pyxane' },
].map(({ uri, alt }) => ({ source: { uri }, alt }));

function Pictures({ isScrollable, takesTaps }: { isScrollable?: boolean; takesTaps?: boolean }) {
  const [page, setPage] = useState(0);
  const [taps, setTaps] = useState(0);
  return (
    <View style={styles.frame}>
      <ZoomableCarousel
        imageProps={PICTURES}
        initialPage={1}
        onPageChanged={setPage}
        isScrollable={isScrollable}
        onDoubleTap={takesTaps ? () => setTaps((count) => count + 1) : undefined}
      />
      <Text style={styles.note}>
        {`${page + 1}/${PICTURES.length}${takesTaps ? `, double taps: ${taps}` : ''}`}
      </Text>
    </View>
  );
}

export const examples: Example[] = [
  { title: 'Pictures', Example: () => <Pictures /> },
  {
    title: 'Double taps for the owner',
    Example: () => <Pictures takesTaps isScrollable={false} />,
  },
];

const styles = StyleSheet.create({
  frame: { height: 520, borderWidth: 1, borderColor: tavioColors.Mono700 },
  note: { ...tavioTypography.BodyM14, padding: 8, textAlign: 'center' },
});
