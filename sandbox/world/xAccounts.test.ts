import { expect, test } from 'vitest';
import { Clock } from './clock';
import { People } from './people';
import { firstPeople } from './seed/people';
import { XLinks } from './xAccounts';

test('a code links one account, once, and only for whoever has asked', () => {
  const clock = new Clock();
  const people = new People(clock, firstPeople(clock));
  const [fan, collector] = people.all;
  const links = new XLinks(people);
  const link = (username: string, asker = fan!) => {
    const state = links.begin(asker);
    return links.link(fan!, links.allow(username)!, state);
  };
  expect(link('tidelantern', collector)).toBe('INVALID_REQUEST');
  expect(link('cardfox')).toBe('ALREADY_CONNECTED_PLATFORM_USER');
  expect(links.accountOf(fan!)).toBeUndefined();

  const [code, state] = [links.allow('tidelantern')!, links.begin(fan!)];
  expect(links.link(fan!, code, state)).toBeUndefined();
  expect(links.accountOf(fan!)?.displayName).toBe('Tide Lantern');
  expect(links.link(fan!, code, links.begin(fan!))).toBe('INVALID_REQUEST');

  const reward = (post: string) => links.takeReward(fan!, `https://x.com/${post}`, 50);
  expect(reward('tidelantern/status/101')).toBeUndefined();
  expect(reward('tidelantern/status/101')).toBe('ALREADY_REWARDED');
  expect(reward('tidelantern/status/103')).toBe('INSUFFICIENT_POST_REWARD_CONDITION');
  expect(reward('cardfox/status/102')).toBe('NOT_POST_OWNER');
});
