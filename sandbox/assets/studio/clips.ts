import { clamp, layer, type Pen } from './brush';
import { wear } from './cast';
import { confetti, stageIn } from './concert';
import type { Expression } from './face';
import { microphone } from './handheld';
import { lit, takePhoto, type Guest, type Shot } from './photos';
import { gestures } from './poses';
import { backstage, rooftop, type Setting, type View } from './settings';

// Films of a few seconds that members have sent their fans. A frame is a photo, taken a moment later.

const WIDTH = 1080;
const HEIGHT = 608;
export const CLIP_SECONDS = 7;

/** A place stands still, so it is drawn once for all frames. */
const places = new Map<string, Pen>();
export const still =
  (name: string, draw: Setting): Setting =>
  (view) => {
    const { width, height } = view.pen.canvas;
    const key = `${name} ${width}`;
    const place = places.get(key) ?? layer(width, height);
    if (!places.has(key)) {
      place.setTransform(view.pen.getTransform());
      draw({ ...view, pen: place });
      places.set(key, place);
    }
    view.pen.drawImage(place.canvas, 0, 0, view.width, view.height);
  };

/** Lets what is drawn fall past the lens: a sheet that comes in again from above. */
const falling =
  (name: string, draw: Setting, time: number): Setting =>
  (view: View) => {
    const { pen, width, height } = view;
    const down = ((time * 0.22) % 1) * height;
    for (const y of [down, down - height]) {
      pen.save();
      pen.translate(0, y);
      still(name, draw)({ ...view, width, height });
      pen.restore();
    }
  };

/** How somebody sways to the song, each a little later than the last; who sings opens the mouth. */
function moving(time: number, order: number, sings: boolean): Pick<Guest, 'head' | 'expression'> {
  const beat = (time + order * 0.7) * Math.PI;
  const blink = (time + order * 1.3) % 3.1;
  const voice = Math.max(0, Math.sin(beat * 1.7)) * (0.6 + 0.4 * Math.sin(beat * 0.6));
  const eyes: Partial<Expression> =
    blink < 0.17 ? { eyes: blink > 0.05 && blink < 0.12 ? 'closed' : 'lowered' } : {};
  return {
    head: [8 * Math.sin(beat / 2), 2 * Math.sin(beat), 6 * Math.sin(beat / 2 + 0.6)],
    expression: { ...eyes, ...(sings && { parted: clamp(voice), smile: 0.5 + 0.3 * voice }) },
  };
}

const gold = '#f0c86a';
const silver = '#dfe8ff';

const clips = {
  roof: (time: number): Shot => ({
    place: still('roof', rooftop),
    light: lit(['#b48cff', '#ffd09a'], '#ffb0a0', '#5a2f7a', 0.75),
    guests: [
      {
        name: 'Tovelle',
        at: [740, 262],
        size: 190,
        mood: 'smile',
        outfit: wear('blazer', '#2f3f7a', '#f4f0ff', gold),
        breeze: 30 + 16 * Math.sin(time * 2),
        ...moving(time, 1, false),
      },
      {
        name: 'Ilvane',
        at: [400, 280],
        size: 204,
        mood: 'smile',
        outfit: wear('turtleneck', '#efe4ff', '#ffffff', silver),
        breeze: 34 + 18 * Math.sin(time * 2 + 1),
        arms: [gestures.hold(-1, microphone('#8756ff'))],
        ...moving(time, 0, true),
      },
    ],
  }),
  encore: (time: number): Shot => ({
    place: still('encore', stageIn(['#2a1258', '#d65ab0', '#ffb86a'])),
    light: lit(['#ff9ad8', '#ffd08a'], '#ffd0f0', '#5a1a78', 0.8),
    guests: [
      {
        name: 'Yorune',
        at: [250, 290],
        size: 170,
        mood: 'happy',
        outfit: wear('stage', '#f4eefc', '#ffffff', gold),
        arms: [gestures.wave(-1)],
        ...moving(time, 2, false),
      },
      {
        name: 'Senoa',
        at: [830, 290],
        size: 170,
        mood: 'happy',
        outfit: wear('stage', '#f4eefc', '#ffffff', gold),
        arms: [gestures.peace(1)],
        ...moving(time, 1, false),
      },
      {
        name: 'Mireth',
        at: [540, 300],
        size: 190,
        mood: 'smile',
        outfit: wear('sequin', '#b06ae8', '#ffffff', '#ffd9a0'),
        arms: [gestures.hold(1, microphone('#ff9ad8'))],
        ...moving(time, 0, true),
      },
    ],
    before: falling('paper', confetti(['#ffd98a', '#ff9ad8', '#ffffff', '#b48cff']), time),
  }),
  backstage: (time: number): Shot => ({
    place: still('backstage', backstage),
    light: lit(['#ffb8c8', '#ffe8c0'], '#fff0dc', '#8a3a5a'),
    guests: [
      {
        name: 'Mireth',
        at: [735, 270],
        size: 196,
        mood: 'surprised',
        outfit: wear('silk', '#ff9cbc', '#ffffff', gold),
        headset: true,
        ...moving(time, 1, time > 4),
      },
      {
        name: 'Senoa',
        at: [390, 284],
        size: 206,
        mood: 'smile',
        outfit: wear('sequin', '#b06ae8', '#ffffff', '#ffd9a0'),
        arms: [gestures.heart(1)],
        ...moving(time, 0, time < 4),
      },
    ],
  }),
} satisfies Record<string, (time: number) => Shot>;

export type ClipName = keyof typeof clips;
export const clipNames = Object.keys(clips) as ClipName[];

/** The camera comes slowly nearer, out of the dark and back into it. */
export function drawClip(name: ClipName, time: number, sheetWidth: number): Pen {
  const frame = takePhoto(clips[name](time), `clip ${name}`, WIDTH, HEIGHT, sheetWidth);
  const { width, height } = frame.canvas;
  const pen = layer(width, height);
  pen.fillRect(0, 0, width, height);
  pen.globalAlpha = clamp(Math.min(time, CLIP_SECONDS - time) / 0.4);
  const near = 1 + (0.08 * time) / CLIP_SECONDS;
  pen.translate(width / 2, height / 2);
  pen.scale(near, near);
  pen.drawImage(frame.canvas, -width / 2, -height / 2);
  return pen;
}
