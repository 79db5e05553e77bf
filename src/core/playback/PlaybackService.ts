import { ANALYTICS_EVENT_KEY, logEvent } from '@/core/analytics';
import { audioPlayer } from '@/platform/audioPlayer';

/** From here on, "previous" starts the track again instead of going back to the one before. */
const RESTART_FROM_SECONDS = 5;

async function logPress(name: string) {
  const track = await audioPlayer.getActiveTrack();
  logEvent(name, { album_id: track?.albumId, track_id: track?.trackId });
}

/** Answers the controls of the phone's media session while album tracks play. */
export async function PlaybackService(): Promise<void> {
  audioPlayer.onRemote('play', async () => {
    void audioPlayer.play();
    await logPress(ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_WIDGET_PLAYBUTTON);
  });

  audioPlayer.onRemote('pause', async () => {
    void audioPlayer.pause();
    await logPress(ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_WIDGET_PAUSEBUTTON);
  });

  audioPlayer.onRemote('next', async () => {
    await logPress(ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_WIDGET_FRONT);
    await audioPlayer.skipToNext();
    await audioPlayer.play();
  });

  audioPlayer.onRemote('previous', async () => {
    await logPress(ANALYTICS_EVENT_KEY.CLICK_MELODEX_SONG_WIDGET_BACK);
    if ((await audioPlayer.getPosition()) >= RESTART_FROM_SECONDS) await audioPlayer.seekTo(0);
    else await audioPlayer.skipToPrevious();
    await audioPlayer.play();
  });

  audioPlayer.onRemote('seek', ({ position }) => void audioPlayer.seekTo(position));
}
