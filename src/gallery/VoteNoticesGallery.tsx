import { StyleSheet, Text, View } from 'react-native';
import { SolvaneErrorOccurredView } from '@/container/votes/onboarding/SolvaneErrorOccurredView';
import { VoteCancelModal } from '@/container/votes/onboarding/VoteCancelModal';
import { tavioTypography } from '@/design-system/tokens';
import type { Example } from './example';

const doNothing = () => {};

const Abandon = () => (
  <View style={styles.page}>
    <Text style={tavioTypography.LargetitleB24}>The page of the vote</Text>
    <VoteCancelModal navigation={{ popToTop: doNothing }} closeModal={doNothing} />
  </View>
);

const Failure = () => (
  <View style={styles.page}>
    <SolvaneErrorOccurredView onRefresh={doNothing} />
  </View>
);

export const examples: Example[] = [
  { title: 'Giving up a vote', Example: Abandon },
  { title: 'Votes that could not be read', Example: Failure },
];

const styles = StyleSheet.create({ page: { height: 400, overflow: 'hidden' } });
