import { chromium } from 'playwright-core';
import type { TestProject } from 'vitest/node';
import { quickChromiumPath } from '../../scripts/chromium.mjs';
import { buildIfStale } from '../../scripts/webBuild.mjs';

declare module 'vitest' {
  export interface ProvidedContext {
    browser: string;
  }
}

/** One Chromium serves all tests; each test has a page of its own that shares nothing. */
export default async function setup(project: TestProject) {
  await buildIfStale();
  const server = await chromium.launchServer({
    executablePath: quickChromiumPath(),
    args: [
      '--disable-gpu',
      '--disable-quic',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
    ],
  });
  project.provide('browser', server.wsEndpoint());
  return () => server.close();
}
