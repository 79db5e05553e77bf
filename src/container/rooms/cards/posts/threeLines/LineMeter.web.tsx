import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { Line } from './cut';
import type { LineMeterProps } from './lineMeterProps';

/** One more than anybody asks for. */
const LINES = 4;

const isOneLine = (range: Range) => {
  const boxes = range.getClientRects();
  const first = boxes[0];
  const last = boxes[boxes.length - 1];
  return !first || !last || last.top < first.bottom;
};

/** Browsers don't tell where lines end: the longest part that still lies in one line is one. */
function readLines(node: Node, text: string): Line[] {
  const range = document.createRange();
  const lines: Line[] = [];
  let start = 0;
  while (start < text.length && lines.length < LINES) {
    let end = start + 1;
    let tooFar = text.length + 1;
    while (tooFar - end > 1) {
      const middle = Math.floor((end + tooFar) / 2);
      range.setStart(node, start);
      range.setEnd(node, middle);
      if (isOneLine(range)) end = middle;
      else tooFar = middle;
    }
    const line = text.slice(start, end);
    range.setStart(node, start);
    range.setEnd(node, start + line.trimEnd().length);
    lines.push({ text: line, width: range.getBoundingClientRect().width });
    start = end;
  }
  return lines;
}

/** Lays a text out, unseen and without taking room, to learn where its lines end. */
export function LineMeter({ text, width, style, onLines }: LineMeterProps) {
  const paragraph = useRef<Text>(null);

  const tell = useEffectEvent(onLines);
  // Before the browser draws, so that nobody sees the tries.
  useLayoutEffect(() => {
    const node = (paragraph.current as unknown as HTMLElement).firstChild;
    if (!node) return;
    const lines = readLines(node, text);
    if (document.fonts.status === 'loaded') return tell(lines);
    // The letters of a script come when they are first laid out, and lines end elsewhere then.
    let isOver = false;
    void document.fonts.ready.then(() => !isOver && tell(readLines(node, text)));
    return () => {
      isOver = true;
    };
  }, [text]);

  return (
    <Text ref={paragraph} aria-hidden style={[style, styles.unseen, { width }]}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
});
