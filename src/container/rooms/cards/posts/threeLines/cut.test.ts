/*
 * Runs the cutting of texts to its end against a pretended layout, where each UTF-16 unit is 1
 * wide. `shortened` does what the component does on screen: lay out the try, hand the lines over,
 * and repeat until the cut is done.
 */
import { expect, it } from 'vitest';
import { cutFurther, uncut, type Line } from './cut';

const WIDTH = 20;
/**
 * Takes 8 of the 20 units, which leaves 12 for the text before it in the third line.
 */
const MORE = '... More';

/** Lays a text out as a typewriter would, and breaks lines at spaces. */
function linesOf(text: string): Line[] {
  const lines = [''];
  // Splits behind each space, so that a space stays with its word. It doesn't count towards the
  // width at a line's end.
  for (const word of text.split(/(?<=\s)/)) {
    const line = lines.at(-1)!;
    if (line.endsWith('\n') || line.length + word.trimEnd().length > WIDTH) lines.push(word);
    else lines[lines.length - 1] = line + word;
  }
  return lines.map((line) => ({ text: line, width: line.trimEnd().length }));
}

function shortened(text: string): string {
  let cut = uncut(text);
  // The limit makes a cut that never gets done fail the test instead of hanging it.
  for (let tries = 0; !cut.isDone; tries += 1) {
    expect(tries).toBeLessThan(10);
    cut = cutFurther(cut, linesOf(cut.isCut ? cut.shown + MORE : text), WIDTH);
  }
  return cut.isCut ? cut.shown + MORE : cut.shown;
}

it.each([
  ['three lines', 'One umbrella.\nFive people.\nGuess who is wet.'],
  ['one word', 'Hello'],
])('leaves %s whole', (_, text) => expect(shortened(text)).toBe(text));

it.each([
  ['words', 'The van is full and we sleep standing up, and Senoa talks to her plant', 'Seno'],
  ['a short third line', 'One umbrella.\nFive people.\nWet.\nGuess who.', 'Wet.'],
  ['an empty third line', 'One umbrella.\nFive people.\n\nGuess who.', 'people.\n'],
  ['spaces before the cut', 'aaaaaaaaaaaaaaa\nbbbbbbb\nccccccccccc d e f g h i j k l m n', 'c'],
  ['families', `a\nb\n${'👩‍👩‍👧‍👦 '.repeat(9)}`, '👩‍👩‍👧‍👦'],
  ['flags', `a\nb\n${'🇰🇷'.repeat(4)} ${'🇰🇷'.repeat(4)}`, '🇰🇷'],
])('ends in the third line with %s', (_, text, end) => {
  const result = shortened(text);
  expect(linesOf(result)).toHaveLength(3);
  expect(result.endsWith(end + MORE), result).toBe(true);
});
