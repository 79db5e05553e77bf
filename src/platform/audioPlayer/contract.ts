export interface AudioTrack {
  /** The track's number within its album. */
  id: number;
  trackId: string;
  albumId: string;
  url: string;
  title: string;
  artist: string;
  artwork: string;
  /** In seconds. */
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
  add(tracks: AudioTrack[]): Promise<void>;
  play(): Promise<void>;
  pause(): Promise<void>;
  skipToNext(): Promise<void>;
  skipToPrevious(): Promise<void>;
  seekTo(seconds: number): Promise<void>;
  /** In seconds, within the active track. */
  getPosition(): Promise<number>;
  getActiveTrack(): Promise<AudioTrack | undefined>;
  /** Stops and empties the queue. */
  reset(): Promise<void>;
}
