import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

/** Whatever waits for a slower page waits longer. */
const SLOWNESS = Number(process.env.FLOW_SLOWNESS ?? 1);

/** Flow tests: the browser build in Chromium, against a sandbox of its own for each test. */
export default defineConfig({
  resolve: { alias: { '@': fileURLToPath(new URL('../src', import.meta.url)) } },
  test: {
    root: fileURLToPath(new URL('..', import.meta.url)),
    include: ['tests/**/*.flow.ts'],
    environment: 'node',
    globalSetup: ['tests/harness/browser.ts'],
    testTimeout: 120_000 * SLOWNESS,
    hookTimeout: 90_000 * SLOWNESS,
    expect: { poll: { timeout: 20_000 * SLOWNESS } },
    // The pages' browser needs the rest: with more at once a quick swipe or double press comes out slow.
    maxWorkers: process.env.FLOW_WORKERS ? Number(process.env.FLOW_WORKERS) : '75%',
  },
});
