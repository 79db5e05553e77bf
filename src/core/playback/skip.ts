import { audioPlayer } from '@/platform/audioPlayer';

/** From here on, "previous" starts the track again instead of going back to the one before. */
const RESTART_FROM_SECONDS = 5;

export async function playPrevious(): Promise<void> {
  const { position } = await audioPlayer.getProgress();
  if (position >= RESTART_FROM_SECONDS) await audioPlayer.seekTo(0);
  else await audioPlayer.skipToPrevious();
  await audioPlayer.play();
}

export async function playNext(): Promise<void> {
  await audioPlayer.skipToNext();
  await audioPlayer.play();
}
