/*
 * Stacks the disclaimer's title over the notice sections, 16 apart; it takes no props and keeps no
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { DisclaimerTitle } from '@/design-system/components/lists';
import { MembershipInfoContent } from './MembershipInfoContent';

/** The small print under the plans. */
export const MembershipInfo = () => (
  <View style={styles.info}>
    <DisclaimerTitle />
    <MembershipInfoContent />
  </View>
);

const styles = StyleSheet.create({ info: { gap: 16 } });
