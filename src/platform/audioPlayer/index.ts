import { requireNativeModule, type NativeModule } from 'expo';
import { createStore } from 'zustand';
import type {
  AudioPlayer,
  AudioTrack,
  Playback,
  PlaybackState,
  Progress,
  RemoteControl,
  RemotePress,
} from './contract';

interface NativeTrack extends Pick<AudioTrack, 'url' | 'title' | 'artist' | 'artwork'> {
  /** Comes back for the active track and the queue, so it holds the whole track. */
  id: string;
}

/** Written in `modules/album-player`. */
declare class NativePlayer extends NativeModule<{
  press(press: RemotePress & { control: RemoteControl }): void;
  playback(playback: { id: string | null; state: PlaybackState }): void;
}> {
  connect(): Promise<void>;
  getProgress(): Promise<Progress>;
  getQueue(): Promise<string[]>;
  setQueue(tracks: NativeTrack[], start: number): Promise<void>;
  play(): Promise<void>;
  pause(): Promise<void>;
  skipTo(index: number): Promise<void>;
  skipToNext(): Promise<void>;
  skipToPrevious(): Promise<void>;
  seekTo(seconds: number): Promise<void>;
  reset(): Promise<void>;
}
const player = requireNativeModule<NativePlayer>('AlbumPlayer');

const parse = (id: string) => JSON.parse(id) as AudioTrack;

const playback = createStore<Playback>(() => ({ state: 'stopped' }));
let activeId: string | null = null;
player.addListener('playback', ({ id, state }) => {
  // The same track stays the same object.
  if (id === activeId) return playback.setState({ state });
  activeId = id;
  playback.setState({ track: id ? parse(id) : undefined, state });
});

let service: (() => Promise<void>) | undefined;
let connected: Promise<NativePlayer> | undefined;

async function connect() {
  await player.connect();
  await service?.();
  return player;
}
const ready = () =>
  (connected ??= connect().catch((error: unknown) => {
    connected = undefined;
    throw error;
  }));

export const audioPlayer: AudioPlayer = {
  registerService: (factory) => {
    service = factory();
  },
  setup: async () => void (await ready()),
  onRemote: (control, handler) => {
    player.addListener('press', (press) => {
      if (press.control === control) handler(press);
    });
  },
  playback,
  getProgress: async () => (await ready()).getProgress(),
  getQueue: async () => (await (await ready()).getQueue()).map(parse),
  setQueue: async (tracks, start = 0) => {
    const queue = tracks.map((track) => ({ ...track, id: JSON.stringify(track) }));
    await (await ready()).setQueue(queue, start);
  },
  play: async () => (await ready()).play(),
  pause: async () => (await ready()).pause(),
  skipTo: async (index) => (await ready()).skipTo(index),
  skipToNext: async () => (await ready()).skipToNext(),
  skipToPrevious: async () => (await ready()).skipToPrevious(),
  seekTo: async (seconds) => (await ready()).seekTo(seconds),
  // A player that was never used has nothing to stop.
  reset: async () => (await connected)?.reset(),
};
