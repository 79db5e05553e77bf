// @vitest-environment node
import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { groups } from './galleries';

test('the index knows every page of the gallery', () => {
  const pages = readdirSync('src/gallery').flatMap(
    (file) => /^(\w+)Gallery\.tsx$/.exec(file)?.[1] ?? [],
  );
  expect(Object.values(groups).flatMap(Object.keys).sort()).toEqual(pages.sort());
});
