/** Six texts, each empty or one character. */
export type Code = readonly string[];

export const EMPTY_CODE: Code = ['', '', '', '', '', ''];
const LAST = EMPTY_CODE.length - 1;

export const isComplete = (code: Code) => code.every(Boolean);

const replaced = (code: Code, index: number, text: string): Code =>
  code.map((character, at) => (at === index ? text : character));

interface Step {
  code: Code;
  /** The field that takes the focus. */
  focus: number;
}

/** What a field's new text does to the code. Nothing for a deletion, which comes as a key. */
export function enterText(code: Code, text: string, index: number): Step | undefined {
  if (!/[0-9]/.test(text) || isComplete(code) || (index === LAST && code[LAST])) return undefined;
  if (text.length === 1) {
    return { code: replaced(code, index, text), focus: Math.min(index + 1, LAST) };
  }
  // Pasted: the whole code starts anew.
  const characters = text.slice(0, code.length).split('');
  return {
    code: EMPTY_CODE.map((empty, at) => characters[at] ?? empty),
    focus: characters.length - 1,
  };
}

export function deleteAt(code: Code, index: number): Step | undefined {
  if (code[index]) return { code: replaced(code, index, ''), focus: index };
  if (index === 0) return undefined;
  return { code: replaced(code, index - 1, ''), focus: index - 1 };
}
