// @vitest-environment node
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import en from './en.json';
import refund from './refund.json';
import spoken from './spoken.json';

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|^gallery/.test(file))
  .map((file) => ({ file, text: readFileSync(join('src', file), 'utf8') }));

const known = new Set([en, spoken.en, refund.en].flatMap(Object.keys));

test('every text that a screen asks for by name exists', () => {
  const missing = sources.flatMap(({ file, text }) =>
    [...text.matchAll(/\bt\(\s*'([A-Za-z0-9_]+)'|i18nKey="([A-Za-z0-9_]+)"/g)]
      .map(([, called, tagged]) => called ?? tagged ?? '')
      // The token's unit is its own name, whatever the language.
      .filter((key) => key !== 'Vuno' && !known.has(key))
      .map((key) => `${file}: ${key}`),
  );
  expect(missing).toEqual([]);
});
