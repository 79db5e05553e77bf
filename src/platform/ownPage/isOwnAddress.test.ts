import { expect, test } from 'vitest';
import { isOwnAddress } from './isOwnAddress';

const BASE = 'https://web.tavio.test/site';

test.each([
  ['https://web.tavio.test/site', true],
  ['https://web.tavio.test/site/activity/summer?day=1#top', true],
  ['https://web.tavio.test:443/site/activity', true],
  ['https://web.tavio.test/site.evil/activity', false],
  ['https://web.tavio.test/sitemap', false],
  ['https://web.tavio.test/site/../upload/fan.html', false],
  ['https://web.tavio.test/site/%2e%2e/upload/fan.html', false],
  ['https://web.tavio.test/site/..%2Fupload/fan.html', false],
  ['https://web.tavio.test/site/..%5cupload/fan.html', false],
  ['https://web.tavio.test/site/..\\upload/fan.html', false],
  ['https://web.tavio.test/site?back=%2Fhome', true],
  ['https://web.tavio.test/', false],
  ['https://web.tavio.test.evil.com/site/activity', false],
  ['https://web.tavio.test@evil.com/site/activity', false],
  ['https://evil.com/https://web.tavio.test/site/activity', false],
  ['http://web.tavio.test/site/activity', false],
  ['https://web.tavio.test:8443/site/activity', false],
  ['javascript:alert(1)', false],
  ['data:text/html,https://web.tavio.test/site', false],
  ['about:blank', false],
  ['', false],
])('%s belongs to the web site: %s', (address, isOwn) => {
  expect(isOwnAddress(address, BASE)).toBe(isOwn);
});
