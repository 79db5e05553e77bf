import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LenticularVosselView } from '@/container/cardDetail';
import {
  FlippableVossel,
  HorizontalVosselList,
  MaskedVossel,
  TavioVosselBack,
  TavioVosselFront,
  TavioVosselSkeleton,
  TavioVosselThumbnail,
} from '@/design-system/cards';
import { tavioColors, tavioTypography, widthRatioForVossel } from '@/design-system/tokens';
import type { Vossel } from '@/domain/cards';
import { card } from './card';
import type { Example } from './example';

const first = card('vellora', 'Aurora01', 'Mireth', '101D', 'First');
const basic = card('ondrel', 'Harbor01', 'Caswen', '101D', 'Basic');
const special: Vossel = {
  ...card('vellora', 'Mirage01', 'Mireth', '201D', 'Special'),
  textColor: '#1D1638',
};
const motion: Vossel = {
  ...card('vellora', 'Aurora01', 'Senoa', '401D', 'Motion'),
  frontMedia: '/assets/motion-vellora-aurora01-senoa-401d.mp4',
};
const missing = '/assets/none.webp';

const Row = ({ children }: { children: ReactNode[] }) => (
  <View style={styles.row}>
    {children.map((child, at) => (
      <View key={at} style={styles.cell}>
        {child}
      </View>
    ))}
  </View>
);

function Turned({ vossel, isBandActive }: { vossel: Vossel; isBandActive?: boolean }) {
  const [turns, setTurns] = useState<string[]>([]);
  return (
    <View style={styles.stage}>
      <View style={styles.card}>
        <FlippableVossel
          vossel={vossel}
          size={CARD_WIDTH}
          isBandActive={isBandActive}
          onPress={(reason) => setTurns((before) => [...before, reason])}
        />
      </View>
      <Text role="status" style={styles.note}>{`Turns: ${turns.join(', ') || 'none'}`}</Text>
    </View>
  );
}

function Choice() {
  const [chosen, setChosen] = useState(0);
  return (
    <Row>
      {[first, basic].map((vossel, at) => (
        <MaskedVossel
          key={at}
          vossel={vossel}
          mask={chosen === at}
          onPress={() => setChosen(at)}
          containerStyle={styles.choice}
        />
      ))}
    </Row>
  );
}

export const examples: Example[] = [
  { title: 'Turned by a finger', Example: () => <Turned vossel={special} /> },
  { title: 'Motion', Example: () => <Turned vossel={motion} /> },
  { title: 'Band', Example: () => <Turned vossel={basic} isBandActive /> },
  {
    title: 'A pair that turns with the phone',
    Example: () => (
      <View style={styles.stage}>
        <View style={styles.card}>
          <LenticularVosselView size={CARD_WIDTH} originalVossel={first} overlaidVossel={special} />
        </View>
      </View>
    ),
  },
  {
    title: 'Thumbnails: number, band on, band off',
    Example: () => (
      <Row>
        <TavioVosselThumbnail vossel={first} />
        <TavioVosselThumbnail vossel={basic} isBandActive />
        <TavioVosselThumbnail vossel={basic} />
      </Row>
    ),
  },
  {
    title: 'Fronts and backs',
    Example: () => (
      <>
        <Row>
          <TavioVosselFront vossel={first} />
          <TavioVosselBack vossel={first} />
        </Row>
        <Row>
          <TavioVosselFront vossel={basic} />
          <TavioVosselBack vossel={basic} />
        </Row>
      </>
    ),
  },
  {
    title: 'Loading, a picture that is missing, a film that is missing',
    Example: () => (
      <Row>
        <TavioVosselSkeleton />
        <TavioVosselFront vossel={{ ...first, frontImage: missing }} />
        <TavioVosselFront vossel={{ ...motion, frontMedia: '/assets/none.mp4' }} isMotionShow />
      </Row>
    ),
  },
  { title: 'To choose', Example: () => <Choice /> },
  {
    title: 'In a row',
    Example: () => <HorizontalVosselList size={231} list={[first, basic, special]} />,
  },
];

const CARD_WIDTH = 300;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  cell: { flex: 1 },
  stage: { alignItems: 'center', gap: 24, paddingVertical: 24 },
  card: { width: CARD_WIDTH, aspectRatio: widthRatioForVossel, justifyContent: 'center' },
  note: { ...tavioTypography.BodyM14, color: tavioColors.Mono300 },
  choice: { width: '100%', aspectRatio: widthRatioForVossel },
});
