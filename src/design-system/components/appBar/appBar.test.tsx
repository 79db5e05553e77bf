import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AppBarBase } from './AppBarBase';

const build = (globalThis as { tavio?: { settings: { public: Record<string, string> } } }).tavio!;

test.each([
  ['staging', true, 'STAGING'],
  ['dev', true, 'DEV'],
  ['', true, 'DEV'],
  ['prod', true, ''],
  ['staging', false, ''],
])('a build of flavour "%s" tells so on tab screens alone (%s)', (flavor, isTabScreen, text) => {
  build.settings.public.flavor = flavor;
  const { container } = render(<AppBarBase isTabScreen={isTabScreen} />);
  expect(container.textContent).toBe(text);
});
