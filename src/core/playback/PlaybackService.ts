import { ANALYTICS_EVENT_KEY } from '@/core/analytics';
import { audioPlayer } from '@/platform/audioPlayer';
import { logOfTrack } from './logOfTrack';
import { playNext, playPrevious } from './skip';

/** Answers the controls of the phone's media session while album tracks play. */
export async function PlaybackService(): Promise<void> {
  audioPlayer.onRemote('play', () => {
    void audioPlayer.play();
    logOfTrack(ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_WIDGET_PLAYBUTTON);
  });

  audioPlayer.onRemote('pause', () => {
    void audioPlayer.pause();
    logOfTrack(ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_WIDGET_PAUSEBUTTON);
  });

  audioPlayer.onRemote('next', () => {
    logOfTrack(ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_WIDGET_FRONT);
    void playNext();
  });

  audioPlayer.onRemote('previous', () => {
    logOfTrack(ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_WIDGET_BACK);
    void playPrevious();
  });

  audioPlayer.onRemote('seek', ({ position }) => void audioPlayer.seekTo(position));
}
