import { useState, type ComponentProps } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { TextButton } from '@/design-system/components/buttons';
import { BUBBLE_GEOMETRY, CoachMarks } from '@/design-system/components/coachMarks';
import { CameraIcon } from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import type { Example } from './example';

type Mark = Omit<ComponentProps<typeof CoachMarks>, 'style'>;

/** A mark beside the spot that it points at. */
function Pointing({ at, ...mark }: Mark & { at: ViewStyle }) {
  const place: ViewStyle = { ...at, [mark.bubblePosition === 'top' ? 'bottom' : 'top']: 16 };
  return (
    <View style={styles.floor}>
      <View role="img" aria-label="Spot" style={[styles.spot, place]} />
      <CoachMarks {...mark} style={place} />
    </View>
  );
}

function Closing() {
  const [isShown, setIsShown] = useState(true);
  return (
    <>
      <TextButton text="Show the hint" onPress={() => setIsShown(true)} />
      <View style={styles.floor}>
        {isShown && (
          <CoachMarks
            text="Tap to spend your points"
            bubblePosition="bottom"
            tailPosition="right"
            onCloseButtonPressed={() => setIsShown(false)}
            style={{ top: 16, right: BUBBLE_GEOMETRY.TAIL_RIGHT_OFFSET }}
          />
        )}
      </View>
    </>
  );
}

const icon = <CameraIcon width={20} color={tavioColors.Violet700} />;
const LONG = 'A hint that goes on for much longer than any phone in anybody’s hand is wide';

export const examples: Example[] = [
  {
    title: 'Above, right',
    Example: () => (
      <Pointing
        text="Take a Proof Shot here"
        icon={icon}
        bubblePosition="top"
        tailPosition="right"
        at={{ right: BUBBLE_GEOMETRY.TAIL_RIGHT_OFFSET }}
      />
    ),
  },
  {
    title: 'Below, centre',
    Example: () => (
      <Pointing
        text="예절샷을 찍어 보세요"
        icon={icon}
        bubblePosition="bottom"
        tailPosition="center"
        at={{ alignSelf: 'center' }}
      />
    ),
  },
  {
    title: 'Below, left',
    Example: () => (
      <Pointing
        text="Vote here"
        bubblePosition="bottom"
        tailPosition="left"
        at={{ left: BUBBLE_GEOMETRY.TAIL_LEFT_OFFSET }}
      />
    ),
  },
  {
    title: 'Too long',
    Example: () => (
      <Pointing
        text={LONG}
        bubblePosition="top"
        tailPosition="center"
        at={{ alignSelf: 'center' }}
      />
    ),
  },
  { title: 'With a close cross', Example: Closing },
];

const styles = StyleSheet.create({
  floor: { height: 80, borderRadius: 12, backgroundColor: tavioColors.Mono500 },
  spot: { position: 'absolute', width: 1, height: 1, backgroundColor: tavioColors.Red400 },
});
