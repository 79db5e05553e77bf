import { mkdirSync } from 'node:fs';
import { chromium, type Page } from 'playwright-core';
import { expect, inject, test as base } from 'vitest';
import { hidePrompts, type Prompt } from '../../scripts/hidePrompts';
import { comparePhoneLayout } from '../../scripts/phoneLayout';
import type { ReceivedCall } from '../../sandbox/world/hosted';
import type { Fault } from '../../sandbox/http/faults';
import type { LoggedRequest } from '../../sandbox/http/requestLog';
import { startSandbox } from '../../sandbox/server';
import { controlOf, eventsIn, type LoggedEvent } from './control';
import { hideLaunchPicture } from './hideLaunchPicture';
import { SLOWNESS, slowDown } from './slowDown';

const FAILURES = 'build/failures';

/** The sandbox's controls, as a test uses them. */
export interface TestSandbox {
  url: string;
  control: ReturnType<typeof controlOf>;
  /** Disturbs requests whose path begins so. */
  fault(fault: Fault): Promise<void>;
  endFaults(): Promise<void>;
  /** What the app asked the backend, oldest first. */
  requests(path?: string): Promise<LoggedRequest[]>;
  /** What the hosted services received. */
  events(service?: string): Promise<ReceivedCall[]>;
  /**
   * What the app has logged about its user, oldest first. Events arrive a moment late, so poll:
   * `expect.poll(() => sandbox.logged('CLICK_TAB')).toMatchObject([{ tab_name: 'room' }])`.
   */
  logged(name?: string | RegExp): Promise<LoggedEvent[]>;
}

export interface OpenOptions {
  /** Signed in as this seeded person. */
  as?: string;
  /** The device's language, such as "ko-KR". */
  lang?: string;
  /** The link that starts the app. */
  link?: string;
  /** Another page of the build than the app, such as "/gallery". */
  path?: string;
  /** The component that the gallery shows. */
  c?: string;
  /** What may come up by itself on the Main and the Room tab. */
  prompts?: Prompt[];
  /** Whether the launch picture stands its time. It would take every press until then. */
  withLaunchPicture?: boolean;
}

interface Fixtures {
  sandbox: TestSandbox;
  /** An empty page on a phone-sized screen. */
  page: Page;
  /** Opens the app in the page. */
  open: (options?: OpenOptions) => Promise<void>;
}

export const test = base.extend<Fixtures>({
  // eslint-disable-next-line no-empty-pattern -- the runner reads a fixture's needs off this pattern
  sandbox: async ({}, provide) => {
    const server = await startSandbox({ port: 0, webBuild: 'build/web' });
    const control = controlOf(server.url);
    const events = () => control<ReceivedCall[]>('GET', 'events');
    await provide({
      url: server.url,
      control,
      fault: async (fault) => void (await control('POST', 'faults', fault)),
      endFaults: async () => void (await control('DELETE', 'faults')),
      requests: async (path = '') =>
        (await control<LoggedRequest[]>('GET', 'requests')).filter((one) =>
          one.path.startsWith(path),
        ),
      events: async (service) =>
        (await events()).filter((call) => !service || call.service === service),
      logged: async (name) => eventsIn(await events(), name),
    });
    await server.close();
  },

  page: async ({ sandbox, task }, provide) => {
    const browser = await chromium.connect(inject('browser'));
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 2,
      hasTouch: true,
      locale: 'en-US',
      reducedMotion: 'no-preference',
    });
    context.setDefaultTimeout(30_000 * SLOWNESS);
    const page = await context.newPage();
    if (SLOWNESS > 1) await slowDown(page, SLOWNESS);
    const problems: string[] = [];
    page.on('pageerror', (error) => problems.push(error.stack ?? error.message));
    await provide(page);
    if (task.result?.state === 'fail') {
      mkdirSync(FAILURES, { recursive: true });
      const file = `${FAILURES}/${task.name.replace(/[^\w]+/g, '-')}.png`;
      await page.screenshot({ path: file }).catch(() => undefined);
      const reported = (await sandbox.events('crash-reporting')).slice(-20);
      console.error(`Picture: ${file}`, ...problems, ...reported.map(({ body }) => body));
      return browser.close();
    }
    // Browsers lay some things out that a phone would squeeze or stretch, so every flow ends with a look.
    let differences = await comparePhoneLayout(page);
    // In a list that grows, a row may be between two sizes.
    for (let looks = 1; differences.length > 0 && looks < 5; looks += 1) {
      await page.waitForTimeout(500);
      differences = await comparePhoneLayout(page);
    }
    await browser.close();
    expect(differences, 'sizes on a phone').toEqual([]);
  },

  open: async ({ page, sandbox }, provide) => {
    await provide(async ({ path = '/', prompts = [], withLaunchPicture, ...start } = {}) => {
      await page.addInitScript(hidePrompts, prompts);
      if (!withLaunchPicture) await page.addInitScript(hideLaunchPicture);
      const query = new URLSearchParams(Object.entries(start));
      await page.goto(`${sandbox.url}${path}${query.size ? `?${query}` : ''}`);
    });
  },
});

export { expect } from 'vitest';
