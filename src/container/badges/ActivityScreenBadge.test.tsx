/*
 * Renders the badge section for someone else's profile and compares its whole text, from a full
 * badge down to an empty object.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react';
import { beforeAll, expect, test } from 'vitest';
import { initI18n } from '@/core/i18n';
import type { PinnedBadge } from '@/domain/badges';
import { ActivityScreenBadge } from './ActivityScreenBadge';

// The expected texts are English sentences, so the translations must be loaded before the first
// render.
beforeAll(() => initI18n());

const badge = { title: 'Ilvane Top 10', badgeCategory: 'Vossel', season: 'Aurora02' };

// A total of 5 reads as 4 more, an empty season drops the separator too, and a total of 0 hides
// even a badge that has a title.
test.each<[PinnedBadge, string[]]>([
  [{ ...badge, totalCount: 5 }, ['Ilvane Top 10', 'Vossel · Aurora02', 'and 4 more Badges']],
  [{ ...badge, season: '', totalCount: 1 }, ['Ilvane Top 10', 'Vossel']],
  [{ ...badge, totalCount: 0 }, ['No badges received']],
  [{}, ['No badges received']],
])('%o', (latestBadge, texts) => {
  const { container } = render(
    <NavigationContainer>
      <ActivityScreenBadge latestBadge={latestBadge} isMyProfile={false} />
    </NavigationContainer>,
  );
  // textContent joins the texts without gaps, so this also fails on a wrong order or an extra
  // line.
  expect(container.textContent).toBe(['Badges', ...texts].join(''));
  expect(screen.queryByRole('button')).toBeNull();
});
