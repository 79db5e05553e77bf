/*
 * Checks the Korean particle after a name and the stored list of read notices. The notice tests go
 * through the hook and then look at the raw text in storage, so they also pin down the stored
 * format.
 */
import { renderHook } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { AppLogger } from '@/core/logger';
import { ASYNC_STORAGE_KEY } from '@/core/storage';
import { keyValue } from '@/platform/keyValue';
import type { LiveSessionNotice } from '../player/LiveSessionNotice';
import { addKoreanSubjectParticle } from './addKoreanSubjectParticle';
import { useNoticeReadStatus } from './useNoticeReadStatus';

afterEach(() => localStorage.clear());

// Only a Latin vowel, y or h at the end, in either case, gives the short form. A name in Hangul or
// an empty one falls through to the long form.
test.each([
  ['Tevrin', 'Tevrin이가'],
  ['Senoa', 'Senoa가'],
  ['MIRETH', 'MIRETH가'],
  ['Lucy', 'Lucy가'],
  ['카스웬', '카스웬이가'],
  ['', '이가'],
])('"%s" as the subject of a Korean sentence: %s', (name, expected) => {
  expect(addKoreanSubjectParticle(name)).toBe(expected);
});

const KEY = ASYNC_STORAGE_KEY.LiveSessionLastNotice;
/**
 * Renders the hook anew for each call, so an answer can't come from an earlier render's state.
 */
const statusOf = (artistMemberId: string | number, id: LiveSessionNotice['id']) =>
  renderHook(() => useNoticeReadStatus({ artistMemberId, id })).result.current;

test('a notice is read for good, under its member and with its id as it came', async () => {
  expect(await statusOf(21, 7).checkNoticeRead()).toBe(false);
  await statusOf(21, 7).saveNoticeRead();
  await statusOf(21, 7).saveNoticeRead();
  await statusOf(21, 'b').saveNoticeRead();
  // An empty id is not stored, and the second save of 7 adds nothing: four saves leave two
  // entries.
  await statusOf(21, '').saveNoticeRead();

  expect(JSON.parse((await keyValue.get(KEY)) ?? '')).toEqual([{ 21: 7 }, { 21: 'b' }]);
  expect(await statusOf(21, 7).checkNoticeRead()).toBe(true);
  // Ids are compared strictly, so the number 7 and the text "7" are different notices.
  expect(await statusOf(21, '7').checkNoticeRead()).toBe(false);
  expect(await statusOf(22, 7).checkNoticeRead()).toBe(false);
  expect(await statusOf(21, '').checkNoticeRead()).toBe(false);
});

test('a list that can’t be read is logged and left as it is', async () => {
  const log = vi.spyOn(AppLogger, 'error').mockImplementation(() => {});
  // Valid JSON, but an object instead of a list: it parses, and then `some` is missing, hence the
  // TypeError.
  await keyValue.set(KEY, '{"21": 7}');
  await expect(statusOf(21, 7).checkNoticeRead()).rejects.toThrow();
  await statusOf(21, 7).saveNoticeRead();
  expect(log).toHaveBeenCalledWith('Error saving notice view record:', expect.any(TypeError));
  // The save fails before it writes, so the old text survives.
  expect(await keyValue.get(KEY)).toBe('{"21": 7}');
});
