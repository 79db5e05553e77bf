// First, because what the other imports load already relies on it.
import '@/root/polyfills';
import { registerRootComponent } from 'expo';
import { PlaybackService } from '@/core/playback';
import { audioPlayer } from '@/platform/audioPlayer';
import { Entry } from '@/root/Entry';

registerRootComponent(Entry);
audioPlayer.registerService(() => PlaybackService);
