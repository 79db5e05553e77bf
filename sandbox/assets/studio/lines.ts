import { scoped, type Pen, type Point } from './brush';

// Words that a reader has to understand, in the fonts of the app.

export type Language = 'en' | 'ko' | 'ja' | 'zh-cn' | 'zh-tw';

/** The app's own font has no Japanese or Chinese letters; phones show them in these. */
const families: Readonly<Record<Language, string>> = {
  en: 'Pretendard',
  ko: 'Pretendard',
  ja: 'Noto Sans CJK JP',
  'zh-cn': 'Noto Sans CJK SC',
  'zh-tw': 'Noto Sans CJK TC',
};

export interface Type {
  language: Language;
  size: number;
  weight: 500 | 600;
  colour: string;
  /** From one baseline to the next. */
  leading?: number;
  align?: CanvasTextAlign;
}

/** Sets lines from the first one's baseline on. Words that are wider than `room` stop the drawing. */
export function setLines(
  pen: Pen,
  text: string,
  at: Point,
  room: number,
  { language, size, weight, colour, leading = size * 1.4, align = 'center' }: Type,
) {
  scoped(pen, () => {
    pen.font = `${weight} ${size}px "${families[language]}"`;
    pen.textAlign = align;
    pen.fillStyle = colour;
    for (const [index, line] of text.split('\n').entries()) {
      const { width } = pen.measureText(line);
      if (width > room) throw new Error(`"${line}" is ${Math.ceil(width - room)} too wide`);
      pen.fillText(line, at[0], at[1] + index * leading);
    }
  });
}
