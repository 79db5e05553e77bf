import { requireNativeModule, type NativeModule } from 'expo';
import type { AudioPlayer, AudioTrack, RemoteControl, RemotePress } from './contract';

interface NativeTrack extends Pick<AudioTrack, 'url' | 'title' | 'artist' | 'artwork'> {
  /** Comes back for the active track, so it holds the whole of it. */
  id: string;
}

/** Written in `modules/album-player`. */
declare class NativePlayer extends NativeModule<{
  press(press: RemotePress & { control: RemoteControl }): void;
}> {
  connect(): Promise<void>;
  add(tracks: NativeTrack[]): Promise<void>;
  play(): Promise<void>;
  pause(): Promise<void>;
  skipToNext(): Promise<void>;
  skipToPrevious(): Promise<void>;
  seekTo(seconds: number): Promise<void>;
  getPosition(): Promise<number>;
  getActiveId(): Promise<string | null>;
  reset(): Promise<void>;
}
const player = requireNativeModule<NativePlayer>('AlbumPlayer');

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
  add: async (tracks) =>
    (await ready()).add(tracks.map((track) => ({ ...track, id: JSON.stringify(track) }))),
  play: async () => (await ready()).play(),
  pause: async () => (await ready()).pause(),
  skipToNext: async () => (await ready()).skipToNext(),
  skipToPrevious: async () => (await ready()).skipToPrevious(),
  seekTo: async (seconds) => (await ready()).seekTo(seconds),
  getPosition: async () => (await ready()).getPosition(),
  getActiveTrack: async () => {
    const id = await (await ready()).getActiveId();
    return id ? (JSON.parse(id) as AudioTrack) : undefined;
  },
  // A player that was never used has nothing to stop.
  reset: async () => (await connected)?.reset(),
};
