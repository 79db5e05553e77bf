// First, because what the other imports load already relies on it.
import '@/root/polyfills';
import { registerRootComponent } from 'expo';
import { PlaybackService } from '@/core/playback';
import { audioPlayer } from '@/platform/audioPlayer';
import { launchScreen } from '@/platform/launchScreen';
import { Entry } from '@/root/Entry';

launchScreen.keep();
registerRootComponent(Entry);
audioPlayer.registerService(() => PlaybackService);
