/** A line of a text as it has been laid out. */
export interface Line {
  /** With the spaces or the break at its end. */
  text: string;
  width: number;
}

/** A text on its way to fit into three lines. */
export interface Cut {
  /** What is left of the text. */
  shown: string;
  /** Something has been left out. */
  isCut: boolean;
  /** It fits, or nothing more can be left out. */
  isDone: boolean;
  /** The first two lines, of which nothing is taken, and the third by its characters. */
  head: string;
  third: readonly string[];
  /** In the third line, on average. */
  characterWidth: number;
}

// An emoji may be several signs: a flag's two letters, a skin tone, people who are joined to a family.
const CHARACTER = /[\u{1F1E6}-\u{1F1FF}]{2}|.(?:\p{M}|[\u{1F3FB}-\u{1F3FF}]|\u200D.)*/gsu;
const charactersOf = (text: string): string[] => text.match(CHARACTER) ?? [];

export const uncut = (text: string): Cut => ({
  shown: text,
  isCut: false,
  isDone: false,
  head: '',
  third: [],
  characterWidth: 0,
});

/**
 * The next try, after the last one has been laid out in these lines: at first the text alone, then what is
 * left of it with the word "More" behind. It is never longer than three lines, and no emoji is cut in half.
 */
export function cutFurther(cut: Cut, lines: readonly Line[], lineWidth: number): Cut {
  const [first, second, third, fourth] = lines;
  const isAtEnd = cut.isCut && cut.third.length === 0;
  if (!first || !second || !third || !fourth || isAtEnd) return { ...cut, isDone: true };

  if (!cut.isCut) {
    const head = first.text + second.text;
    const characters = charactersOf(third.text.trimEnd());
    return {
      shown: head + characters.join(''),
      isCut: true,
      isDone: false,
      head,
      third: characters,
      characterWidth: third.width / characters.length,
    };
  }
  const tooMuch = Math.ceil((third.width + fourth.width - lineWidth) / cut.characterWidth);
  const left = cut.third.slice(0, -Math.max(1, tooMuch)).join('').trimEnd();
  return { ...cut, third: charactersOf(left), shown: cut.head + left };
}
