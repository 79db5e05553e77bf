/*
 * Draws three round buttons: back, play or pause, and forward. Their presses go through one
 * wrapper, which logs, renews the fade-out of the controls and then acts on the video. The row
 * keeps no state of its own, and the middle button follows the video's isPlaying.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { ANALYTICS_EVENT_KEY, type logEvent } from '@/core/analytics';
import {
  PauseIcon,
  PlayIcon,
  SeekBackIcon,
  SeekForwardIcon,
  type IconComponent,
} from '@/design-system/icons';
import { tavioColors } from '@/design-system/tokens';
import type { ReplayVideo } from './useReplayVideo';

/**
 * Passed on with its sign and not clamped here: a press on back at second 4 still asks the video
 * to skip by -10.
 */
const SKIP_SECONDS = 10;

interface VideoControlsRowProps {
  video: ReplayVideo;
  handleAnimationOnVideoAction: () => void;
  sendLogEvent: typeof logEvent;
}

export function VideoControlsRow({
  video,
  handleAnimationOnVideoAction,
  sendLogEvent,
}: VideoControlsRowProps) {
  const { t } = useTranslation();

  // Returns the handler and runs nothing yet. The fade-out starts over with each press, so the
  // controls don't vanish while the fan is still using them.
  const act = (type: 'back' | 'pause' | 'play' | 'front', action: () => void) => () => {
    sendLogEvent(ANALYTICS_EVENT_KEY.CLICK_RECORDING_PLAYBUTTON, { type, from: 'video' });
    handleAnimationOnVideoAction();
    action();
  };

  // Pause and play are both a RoundButton in the same place, so React keeps that button and only
  // changes its icon, label and action.
  return (
    <View style={styles.row}>
      <RoundButton
        Icon={SeekBackIcon}
        iconSize={36}
        padding={4}
        label={t('SEEK_BACK')}
        onPress={act('back', () => video.skip(-SKIP_SECONDS))}
      />
      {video.isPlaying ? (
        <RoundButton
          Icon={PauseIcon}
          iconSize={56}
          padding={6}
          label={t('PAUSE')}
          onPress={act('pause', video.pause)}
        />
      ) : (
        <RoundButton
          Icon={PlayIcon}
          iconSize={56}
          padding={6}
          label={t('PLAY')}
          onPress={act('play', video.resume)}
        />
      )}
      <RoundButton
        Icon={SeekForwardIcon}
        iconSize={36}
        padding={4}
        label={t('SEEK_FORWARD')}
        onPress={act('front', () => video.skip(SKIP_SECONDS))}
      />
    </View>
  );
}

interface RoundButtonProps {
  Icon: IconComponent;
  iconSize: number;
  padding: number;
  label: string;
  onPress: () => void;
}

const RoundButton = ({ Icon, iconSize, padding, label, onPress }: RoundButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, { padding }, pressed && styles.pressed]}
  >
    <Icon width={iconSize} color={tavioColors.Mono0} />
  </Pressable>
);

/**
 * The radius fits the middle button: a square icon of 56 with a padding of 6 makes 68, and half of
 * that is 34. The outer ones are 36 + 2 * 4 = 44, where 34 is more than half and gives a circle as
 * well. Taps between the buttons pass through the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 32, pointerEvents: 'box-none' },
  button: { borderRadius: 34 },
  pressed: { backgroundColor: tavioColors.Dim50Mono650 },
});
