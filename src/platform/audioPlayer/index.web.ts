import { createStore } from 'zustand';
import { simulatedPhone } from '../phone/simulatedPhone';
import type { AudioPlayer, AudioTrack, Playback, PlaybackState, RemoteControl } from './contract';

let queue: AudioTrack[] = [];
let activeIndex = 0;
let element: HTMLAudioElement | undefined;

const playback = createStore<Playback>(() => ({ state: 'stopped' }));
const publish = () => playback.setState({ track: queue[activeIndex], state: currentState() });

function currentState(): PlaybackState {
  if (!element || queue.length === 0 || element.error) return 'stopped';
  // The next track follows at once.
  if (element.ended) return queue[activeIndex + 1] ? 'buffering' : 'ended';
  if (element.paused) return 'paused';
  return element.readyState < HTMLMediaElement.HAVE_FUTURE_DATA ? 'buffering' : 'playing';
}

function audio(): HTMLAudioElement {
  if (element) return element;
  element = new Audio();
  for (const event of ['play', 'playing', 'pause', 'waiting', 'ended', 'error'])
    element.addEventListener(event, publish);
  element.addEventListener('ended', () => {
    if (load(activeIndex + 1)) start();
  });
  return element;
}

/** A quick skip or a broken file ends it with an error. Whoever wants to know looks at the state. */
const start = () => void audio().play().catch(publish);

/** Past either end of the queue there is nothing to load, and the active track stays. */
function load(index: number): boolean {
  const track = queue[index];
  if (!track) return false;
  activeIndex = index;
  audio().src = track.url;
  describe(track);
  return true;
}

function skipTo(index: number) {
  const wasPlaying = !audio().paused;
  if (load(index) && wasPlaying) start();
  publish();
}

/** Browsers keep files where only the file store finds them. */
async function playable(track: AudioTrack): Promise<AudioTrack> {
  const { files } = await import('../files');
  if (!track.url.startsWith(files.documentsFolder)) return track;
  // A file that is missing fails once it is to be played, as on phones.
  const url = await files.addressOf(track.url).catch(() => track.url);
  return { ...track, url };
}

function describe({ title, artist, artwork }: AudioTrack) {
  if (!('mediaSession' in navigator)) return;
  navigator.mediaSession.metadata = new MediaMetadata({
    title,
    artist,
    artwork: [{ src: artwork }],
  });
}

/** The browser's own media controls, and the keys of a keyboard that has them. */
function connectMediaSession() {
  if (!('mediaSession' in navigator)) return;
  const actions: [MediaSessionAction, RemoteControl][] = [
    ['play', 'play'],
    ['pause', 'pause'],
    ['nexttrack', 'next'],
    ['previoustrack', 'previous'],
    ['seekto', 'seek'],
  ];
  for (const [action, control] of actions) {
    navigator.mediaSession.setActionHandler(action, ({ seekTime }) =>
      simulatedPhone.mediaControl(control, seekTime),
    );
  }
}

export const audioPlayer: AudioPlayer = {
  registerService: (factory) => {
    connectMediaSession();
    void factory()();
  },
  setup: async () => undefined,
  onRemote: (control, handler) => {
    simulatedPhone.events.on('mediaControl', (press) => {
      if (press.control === control) handler(press);
    });
  },
  playback,
  getProgress: async () => {
    if (queue.length === 0) return { position: 0, duration: 0 };
    const { currentTime, duration } = audio();
    return { position: currentTime, duration: Number.isFinite(duration) ? duration : 0 };
  },
  getQueue: async () => queue,
  setQueue: async (tracks, first = 0) => {
    const next = await Promise.all(tracks.map(playable));
    queue = next;
    skipTo(first);
  },
  play: async () => {
    if (queue.length > 0) start();
  },
  pause: async () => audio().pause(),
  skipTo: async (index) => skipTo(index),
  skipToNext: async () => skipTo(activeIndex + 1),
  skipToPrevious: async () => skipTo(activeIndex - 1),
  seekTo: async (seconds) => {
    audio().currentTime = seconds;
  },
  reset: async () => {
    queue = [];
    activeIndex = 0;
    element?.pause();
    element?.removeAttribute('src');
    element?.load();
    publish();
  },
};
