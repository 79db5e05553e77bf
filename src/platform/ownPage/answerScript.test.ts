import { expect, test } from 'vitest';
import { answerScript } from './answerScript';

const ANSWER = '{"userName":"\\"`${1}\u2028</script>","accessToken":"secret"}';

/** What a page at this origin hears. */
function heardAt(origin: string): unknown[] {
  const heard: unknown[] = [];
  const page = { dispatchEvent: ({ data }: MessageEvent) => heard.push(data) };
  const script = answerScript(ANSWER, 'https://web.tavio.test/site');
  new Function('location', 'document', script)({ origin }, page);
  return heard;
}

test('an answer reaches the own site as it is, and no other page that shows by then', () => {
  expect(heardAt('https://web.tavio.test')).toEqual([ANSWER]);
  for (const origin of ['https://web.tavio.test.evil.com', 'http://web.tavio.test', 'null']) {
    expect(heardAt(origin)).toEqual([]);
  }
});
