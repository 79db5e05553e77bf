import type { StoreApi } from 'zustand';

export interface AudioTrack {
  /** The track's number within its album. */
  id: number;
  trackId: string;
  albumId: string;
  /** A file on the device, or an address. */
  url: string;
  title: string;
  artist: string;
  artwork: string;
  /** In seconds. */
  duration: number;
}

/** Music that a phone call interrupts is "paused". A file that can't be played leaves it "stopped". */
export type PlaybackState = 'playing' | 'paused' | 'buffering' | 'ended' | 'stopped';

export interface Playback {
  /** The active track, playing or not. An empty queue has none. */
  track?: AudioTrack;
  state: PlaybackState;
}

/** In seconds, within the active track. The duration is 0 as long as it is unknown. */
export interface Progress {
  position: number;
  duration: number;
}

export type RemoteControl = 'play' | 'pause' | 'next' | 'previous' | 'seek';

export interface RemotePress {
  /** Where "seek" wants to go, in seconds. */
  position: number;
}

/** The one player of album tracks. It has a queue and plays on behind other apps. */
export interface AudioPlayer {
  /** The service answers the system's media controls. Call it at process start. */
  registerService(factory: () => () => Promise<void>): void;
  /** Every other call waits for it; a further call changes nothing. */
  setup(): Promise<void>;
  /** A press on the system's media controls, which does nothing by itself. */
  onRemote(control: RemoteControl, handler: (press: RemotePress) => void): void;
  playback: StoreApi<Playback>;
  getProgress(): Promise<Progress>;
  getQueue(): Promise<AudioTrack[]>;
  /** Replaces the queue, with this one of its tracks active. */
  setQueue(tracks: AudioTrack[], start?: number): Promise<void>;
  play(): Promise<void>;
  pause(): Promise<void>;
  /** After a skip the music plays on, or stays paused, as before. Past the ends there is nowhere to go. */
  skipTo(index: number): Promise<void>;
  skipToNext(): Promise<void>;
  skipToPrevious(): Promise<void>;
  seekTo(seconds: number): Promise<void>;
  /** Stops and empties the queue. */
  reset(): Promise<void>;
}
