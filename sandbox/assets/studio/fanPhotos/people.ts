/*
 * Builds four figures for the fan scenes by copying members of the cast and replacing their eyes,
 * hair and some other features. The spreads copy one level only, so `look` is spread again by
 * itself to keep the features that are not replaced.
 */
import { members } from '../cast';
import type { Person } from '../figure';

// Nobody famous.

const plain = { mole: undefined, shadow: undefined } as const;

/**
 * `plain` comes after the inherited look because an explicit `undefined` is what overrides a mole
 * or shadow; leaving the keys out would keep them. `theo` goes without it and keeps the member's
 * own, and his `pin` is inherited too. `satisfies` checks each entry yet keeps the exact keys for
 * lookups.
 */
export const people = {
  hana: {
    ...members.mireth!,
    look: {
      ...members.mireth!.look,
      ...plain,
      eyes: { colour: '#6a4030', tilt: 2, open: 0.92, size: 0.95 },
      brow: { colour: '#3a2624', weight: 1, arch: 2 },
    },
    cut: {
      tone: { base: '#33242a', sheen: '#d8b0a8' },
      length: 330,
      part: 0,
      fringe: 'wispy',
      sides: 'long',
    },
    pin: { kind: 'bow', colour: '#b49dff' },
  },
  jiu: {
    ...members.ilvane!,
    look: {
      ...members.ilvane!.look,
      ...plain,
      eyes: { colour: '#5a4a3a', tilt: 3, open: 0.86, size: 0.92 },
      brow: { colour: '#5a3c2c', weight: 1.1, arch: 2 },
    },
    cut: {
      tone: { base: '#8a5a3a', sheen: '#ffd9a8', tip: '#b07a4c' },
      length: 96,
      part: -16,
      fringe: 'swept',
      sides: 'long',
      flip: -12,
    },
    pin: { kind: 'clips', colour: '#ff8fb4' },
  },
  sol: {
    ...members.korva!,
    look: {
      ...members.korva!.look,
      ...plain,
      eyes: { colour: '#4a2f20', tilt: 3, open: 0.92, size: 0.95 },
    },
    cut: {
      tone: { base: '#2a1c20', sheen: '#c99a80', tip: '#4a2c2a' },
      length: 180,
      part: 0,
      fringe: 'curtain',
      sides: 'long',
      up: 'buns',
      wave: 18,
    },
    pin: { kind: 'star', colour: '#ffd27a' },
  },
  theo: {
    ...members.kestan!,
    look: {
      ...members.kestan!.look,
      eyes: { colour: '#5a4030', tilt: 1, open: 0.62, size: 0.86 },
      brow: { colour: '#2a2024', weight: 1.4, arch: 2 },
    },
    cut: {
      tone: { base: '#2c2228', sheen: '#b0a0b8' },
      length: 76,
      part: 0,
      fringe: 'curls',
      sides: 'cropped',
    },
  },
} satisfies Record<string, Person>;
