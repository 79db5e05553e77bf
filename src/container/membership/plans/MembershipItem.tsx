/*
 * Draws one plan as a card that acts as a radio button. The card doesn't remember whether it is
 * chosen: the parent passes that in and learns of a press through the callback, so keeping to a
 * single choice is the parent's task.
 */
import { Pressable, StyleSheet } from 'react-native';
import { CheckCircle } from '@/design-system/components/controls';
import { tavioColors } from '@/design-system/tokens';
import type { MappedSku } from '@/domain/memberships';
import { PlanPrice } from './PlanPrice';

interface MembershipItemProps {
  plan: MappedSku;
  isSelected: boolean;
  onPress: () => void;
}

/** A plan that can be chosen. */
export function MembershipItem({ plan, isSelected, onPress }: MembershipItemProps) {
  // Later styles win, so the order matters. A card that is only pressed gets the lighter
  // background, while a chosen one keeps it and gets the violet border as well.
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        (isSelected || pressed) && styles.lit,
        isSelected && styles.selected,
      ]}
    >
      <PlanPrice plan={plan} />
      {isSelected && <CheckCircle isChecked width={24} height={24} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: tavioColors.Mono700,
    borderRadius: 12,
    backgroundColor: tavioColors.Mono800,
  },
  lit: { backgroundColor: tavioColors.Mono750 },
  selected: { borderColor: tavioColors.Violet300 },
});
