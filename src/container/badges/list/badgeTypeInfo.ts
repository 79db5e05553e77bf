import { BadgeType } from '@/domain/badges';

/** What the sheet of each type explains, line by line. */
export const badgeTypeInfoKeyMap = {
  [BadgeType.Ranking]: ['VOSSEL', 'GRID', 'SOLVANE', 'OFFLINE'],
  [BadgeType.Essential]: ['GRID'],
  [BadgeType.Event]: ['SOLVANE', 'OFFLINE'],
} as const;

export const isKnownType = (type: string): type is BadgeType => type in badgeTypeInfoKeyMap;
