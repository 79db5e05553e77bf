/*
 * Sets the title and the countdown to the next ticket on the left, and the pills with tickets and
 * points on the right. It holds no state: counts and times come from the parent, and
 * SpinTicketTimer does its own ticking, so the box need not render every second.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { assets } from '@/design-system/assets';
import { InfoIcon } from '@/design-system/icons';
import { tavioColors, tavioTypography } from '@/design-system/tokens';
import { Pill, pillStyle } from './Pill';
import { SpinPointPill } from './SpinPointPill';
import { SpinTicketTimer } from './SpinTicketTimer';

interface SpinTicketBoxProps {
  /**
   * Turned into text as it is, without the shortening that the points get.
   */
  enabledTicketCount: number;
  points: number;
  isPointUIVisible: boolean;
  /**
   * Null, undefined and an empty string all count as no time, for which the timer shows "Max".
   */
  nextTicketReceiveAt?: string | null;
  onInfoIconPress: () => void;
  /**
   * Applied after the box's own style, so it wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** What the fan can spin with, and when there is more. */
export function SpinTicketBox({
  enabledTicketCount,
  points,
  isPointUIVisible,
  nextTicketReceiveAt,
  onInfoIconPress,
  containerStyle,
}: SpinTicketBoxProps) {
  // The ticket pill sits in a plain View because it can't be pressed; the point pill brings its
  // own Pressable and is left out altogether when points are hidden.
  return (
    <View style={[styles.box, containerStyle]}>
      <View style={styles.column}>
        <SpinTicketTitle onInfoIconPress={onInfoIconPress} />
        <SpinTicketTimer nextTicketReceiveAt={nextTicketReceiveAt} />
      </View>
      <View style={styles.pills}>
        <View style={pillStyle}>
          <Pill image={assets.IMAGE_SPIN_TICKET} amount={String(enabledTicketCount)} />
        </View>
        {isPointUIVisible && <SpinPointPill points={points} />}
      </View>
    </View>
  );
}

/**
 * The hitSlop of 2 on each side makes the 20 point icon a 24 point target.
 */
function SpinTicketTitle({ onInfoIconPress }: { onInfoIconPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.titleRow}>
      <Text role="heading" style={tavioTypography.BodyM16}>
        Spin Ticket
      </Text>
      <Pressable role="button" aria-label={t('PLEASE_NOTE')} hitSlop={2} onPress={onInfoIconPress}>
        <InfoIcon width={20} height={20} color={tavioColors.Mono600} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  column: { gap: 4 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
  pills: { flexDirection: 'row', gap: 8 },
});
