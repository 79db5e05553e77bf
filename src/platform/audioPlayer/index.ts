import { AppRegistry } from 'react-native';
import type { Event } from 'react-native-track-player';
import type { AudioPlayer, AudioTrack, RemoteControl } from './contract';

// Loaded with the first use: a start without music doesn't pay for it.
const load = () => import('react-native-track-player');

let player: Promise<Awaited<ReturnType<typeof load>>['default']> | undefined;

async function setUp() {
  const { default: library } = await load();
  await library.setupPlayer({ autoHandleInterruptions: true });
  return library;
}
const ready = () =>
  (player ??= setUp().catch((error: unknown) => {
    player = undefined;
    throw error;
  }));

const REMOTE_EVENTS: Record<RemoteControl, `${Event}`> = {
  play: 'remote-play',
  pause: 'remote-pause',
  next: 'remote-next',
  previous: 'remote-previous',
  seek: 'remote-seek',
};

export const audioPlayer: AudioPlayer = {
  // The name under which the library's service starts its script.
  registerService: (factory) => AppRegistry.registerHeadlessTask('TrackPlayer', factory),
  setup: async () => void (await ready()),
  onRemote: (control, handler) => {
    void load().then(({ default: library }) =>
      library.addEventListener(REMOTE_EVENTS[control] as Event.RemoteSeek, handler),
    );
  },
  add: async (tracks) => void (await (await ready()).add(tracks)),
  play: async () => (await ready()).play(),
  pause: async () => (await ready()).pause(),
  skipToNext: async () => (await ready()).skipToNext(),
  skipToPrevious: async () => (await ready()).skipToPrevious(),
  seekTo: async (seconds) => (await ready()).seekTo(seconds),
  getPosition: async () => (await (await ready()).getProgress()).position,
  getActiveTrack: async () => (await (await ready()).getActiveTrack()) as AudioTrack | undefined,
  // A player that was never used has nothing to stop.
  reset: async () => (await player)?.reset(),
};
