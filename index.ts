// First, because what the other imports load already relies on it.
import '@/root/polyfills';
import { registerRootComponent } from 'expo';
import { audioPlayer } from '@/platform/audioPlayer';
import { Entry } from '@/root/Entry';

registerRootComponent(Entry);
audioPlayer.registerService(() => async () => {
  const { PlaybackService } = await import('@/core/playback');
  await PlaybackService();
});
