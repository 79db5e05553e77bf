import { chance, lerp } from '../brush';
import { loudness, type Syllable, type Vowel } from './speech';

// Makes what members say heard: a buzz from the throat, shaped by the mouth, over quiet chords.

export const RATE = 24_000;

export interface Speaker {
  /** Of the voice at rest, in hertz. */
  pitch: number;
  /** A smaller head sounds brighter. */
  bright: number;
}

/** Where the mouth resounds, in hertz. */
const formants: Readonly<Record<Vowel, readonly number[]>> = {
  a: [730, 1090, 2440, 3400],
  e: [530, 1840, 2480, 3500],
  i: [290, 2250, 2950, 3600],
  o: [540, 860, 2410, 3300],
  u: [320, 880, 2240, 3200],
};
const WIDTHS = [70, 100, 150, 220];

/** Adds `wave` for `lasts` seconds; what rings over the end goes on at the beginning. */
function add(sound: Float32Array, at: number, lasts: number, wave: (time: number) => number) {
  const start = Math.round(at * RATE);
  for (let frame = 0; frame < lasts * RATE; frame += 1)
    sound[(start + frame) % sound.length]! += wave(frame / RATE);
}

/** Lets through what swings at a formant's pitch. */
function resonator(width: number) {
  const damping = Math.exp((-Math.PI * width) / RATE);
  let [last, before] = [0, 0];
  return (input: number, hertz: number) => {
    const turn = 2 * damping * Math.cos((2 * Math.PI * hertz) / RATE);
    const output = (1 - turn + damping ** 2) * input + turn * last - damping ** 2 * before;
    before = last;
    last = output;
    return output;
  };
}

function talk(sound: Float32Array, speech: readonly Syllable[], { pitch, bright }: Speaker) {
  const next = chance('breath');
  const mouth = WIDTHS.map(resonator);
  const hiss = resonator(1800);
  let phase = 0;
  let flow = 0;
  let shape = [...formants.a];
  let tone = pitch;
  for (const { at, lasts, onset, vowel, rise, edges } of speech) {
    const hums = /[mn]/.test(onset);
    const hisses = /[sh]/.test(onset);
    const stops = /[kdtgbp]/.test(onset);
    add(sound, at, lasts, (time) => {
      const part = time / lasts;
      // The mouth needs a moment to get from one sound to the next.
      shape = shape.map((hertz, index) => lerp(hertz, formants[vowel][index]! * bright, 90 / RATE));
      tone = lerp(tone, pitch * 2 ** ((rise - 1.5 * part) / 12), 60 / RATE);
      phase = (phase + (tone * (1 + 0.006 * Math.sin(time * 34))) / RATE) % 1;
      // The throat opens slowly and shuts at once.
      const opened = phase < 0.62 ? Math.sin((Math.PI * phase) / 0.62) ** 2 * (0.5 + phase) : 0;
      const buzz = opened - flow;
      flow = opened;
      const start = onset ? Math.min(1, time / 0.055) : 1;
      const voiced = hums ? 0.35 + 0.65 * start : hisses || stops ? start ** 2 : 0.6 + 0.4 * start;
      const breath = (next() - 0.5) * 0.012;
      let voice = (buzz * voiced + breath) * loudness(edges, part);
      mouth.forEach((ring, index) => {
        voice = ring(voice, index === 0 && hums ? lerp(260, shape[0]!, start) : shape[index]!);
      });
      const noise = hisses && time < 0.075 ? Math.sin((Math.PI * time) / 0.075) * 0.05 : 0;
      const click = stops && time < 0.012 ? 0.05 : 0;
      return voice * 3 + hiss((next() - 0.5) * (noise + click), 4200) * 2;
    });
  }
}

const hertz = (note: number) => 440 * 2 ** ((note - 69) / 12);

/** Chords of an electric piano, each note a little after the last. */
function accompany(sound: Float32Array, chords: readonly (readonly number[])[]) {
  const lasts = sound.length / RATE / chords.length;
  chords.forEach((chord, bar) => {
    chord.forEach((note, index) => {
      for (const [beat, loud] of [
        [0, 1],
        [0.5, 0.55],
      ] as const)
        add(sound, bar * lasts + beat * lasts + index * 0.05, 2.6, (time) => {
          const turn = 2 * Math.PI * hertz(note) * time;
          const key = Math.sin(turn + 0.9 * Math.exp(-5 * time) * Math.sin(turn * 2));
          return 0.03 * loud * Math.min(1, time * 120) * Math.exp(-1.7 * time) * key;
        });
    });
  });
}

/** The room answers. */
function echo(sound: Float32Array) {
  const dry = sound.slice();
  for (const [delay, loud] of [
    [0.019, 0.16],
    [0.031, 0.13],
    [0.047, 0.09],
    [0.071, 0.06],
  ] as const) {
    const late = Math.round(delay * RATE);
    for (let at = 0; at < sound.length; at += 1)
      sound[at]! += loud * dry[(at - late + sound.length) % sound.length]!;
  }
}

const loudest = (sound: Float32Array) =>
  sound.reduce((most, one) => Math.max(most, Math.abs(one)), 0);

export interface Recording {
  seconds: number;
  voices: readonly (readonly [Speaker, readonly Syllable[]])[];
  /** As MIDI notes; together they last as long as the recording. */
  chords: readonly (readonly number[])[];
}

/** Ends where it begins, so that it can be repeated. */
export function record({ seconds, voices, chords }: Recording): Float32Array {
  const speech = new Float32Array(Math.round(seconds * RATE));
  for (const [speaker, said] of voices) talk(speech, said, speaker);
  echo(speech);
  // Nobody may have spoken.
  const level = 0.42 / (loudest(speech) || 1);
  const sound = new Float32Array(speech.length);
  accompany(sound, chords);
  return sound.map((music, at) => music + speech[at]! * level);
}
