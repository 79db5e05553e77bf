import { simulatedPhone } from '../phone/simulatedPhone';
import type { AudioPlayer, AudioTrack, RemoteControl } from './contract';

let queue: AudioTrack[] = [];
let activeIndex = 0;
let element: HTMLAudioElement | undefined;

function audio(): HTMLAudioElement {
  if (element) return element;
  element = new Audio();
  element.onended = () => {
    if (load(activeIndex + 1)) void audio().play();
  };
  return element;
}

/** Past either end of the queue there is nothing to load, and the active track stays. */
function load(index: number): boolean {
  const track = queue[index];
  if (!track) return false;
  activeIndex = index;
  audio().src = track.url;
  describe(track);
  return true;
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
  add: async (tracks) => {
    const wasEmpty = queue.length === 0;
    queue.push(...tracks);
    if (wasEmpty) load(0);
  },
  play: async () => {
    if (queue.length > 0) await audio().play();
  },
  pause: async () => audio().pause(),
  skipToNext: async () => void load(activeIndex + 1),
  skipToPrevious: async () => void load(activeIndex - 1),
  seekTo: async (seconds) => {
    audio().currentTime = seconds;
  },
  getPosition: async () => audio().currentTime,
  getActiveTrack: async () => queue[activeIndex],
  reset: async () => {
    audio().pause();
    audio().removeAttribute('src');
    queue = [];
    activeIndex = 0;
  },
};
