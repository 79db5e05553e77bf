/*
 * Draws the row of previous, play or pause, and next. It keeps no state: isPlay comes from outside
 * and picks the icon and label in the middle, and each press goes to the callback it was given.
 * The same callback serves play and pause, so its owner decides which of them a press means.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import {
  NextTrackIcon,
  PauseIcon,
  PlayIcon,
  PreviousTrackIcon,
  type IconComponent,
} from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';

interface MelodexPlaybackControlsProps {
  skipToPrevious: () => void;
  togglePlayPause: () => void;
  isPlay: boolean;
  skipToNext: () => void;
}

export function MelodexPlaybackControls({
  skipToPrevious,
  togglePlayPause,
  isPlay,
  skipToNext,
}: MelodexPlaybackControlsProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <SkipButton label={t('PREVIOUS_TRACK')} Icon={PreviousTrackIcon} onPress={skipToPrevious} />
      <Pressable
        role="button"
        aria-label={isPlay ? t('PAUSE') : t('PLAY')}
        onPress={togglePlayPause}
        style={({ pressed }) => [styles.play, pressed && styles.playPressed]}
      >
        {isPlay ? (
          <PauseIcon width={32} color={tavioColors.Mono900} />
        ) : (
          <PlayIcon width={32} color={tavioColors.Mono900} />
        )}
      </Pressable>
      <SkipButton label={t('NEXT_TRACK')} Icon={NextTrackIcon} onPress={skipToNext} />
    </View>
  );
}

interface SkipButtonProps {
  label: string;
  /**
   * Has a capital so that JSX renders it as a component.
   */
  Icon: IconComponent;
  onPress: () => void;
}

/**
 * The icon says nothing to a screen reader, so the label has to name the action.
 */
const SkipButton = ({ label, Icon, onPress }: SkipButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.skip, pressed && styles.skipPressed]}
  >
    <Icon width={28} />
  </Pressable>
);

/**
 * A radius of half the width makes a circle: round(64) is 64 by 64 with a radius of 32. It has to
 * stand above the styles, which call it while the module loads.
 */
const round = (width: number) => ({
  width,
  height: width,
  borderRadius: width / 2,
  alignItems: 'center' as const,
  justifyContent: 'center' as const,
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 36,
    marginTop: 16,
  },
  play: { ...round(64), backgroundColor: tavioColors.Mono0 },
  playPressed: { backgroundColor: tavioColors.Mono300 },
  skip: round(48),
  skipPressed: { backgroundColor: tavioColors.Dim50Mono650 },
});
