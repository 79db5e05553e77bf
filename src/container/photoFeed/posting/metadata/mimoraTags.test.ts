/*
 * Checks how typeKeyOf shortens a type's name beside its source.
 */
import { expect, test } from 'vitest';
import { typeKeyOf, type MimoraSource } from './mimoraTags';

const tag = (aliasKey: string) => ({ id: 1, content: '', aliasKey, displayOrder: 1 });
const source = (aliasKey: string): MimoraSource => ({ tag: tag(aliasKey), children: [] });

// Underscores are trimmed only at the ends: without self_made, the second name is stage___art_,
// which becomes stage___art.
test.each([
  ['self_made_stage', source('self_made'), 'stage'],
  ['stage_self_made__art_', source('self_made'), 'stage___art'],
  ['_stage_', source('official'), 'stage'],
  ['self_made_stage', undefined, 'self_made_stage'],
])('events name the type %s of a source once', (aliasKey, from, key) => {
  expect(typeKeyOf(tag(aliasKey), from)).toBe(key);
});
