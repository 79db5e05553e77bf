import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

/** Flow tests: the browser build in Chromium, against a sandbox of its own for each test. */
export default defineConfig({
  resolve: { alias: { '@': fileURLToPath(new URL('../src', import.meta.url)) } },
  test: {
    root: fileURLToPath(new URL('..', import.meta.url)),
    include: ['tests/**/*.flow.ts'],
    environment: 'node',
    globalSetup: ['tests/harness/browser.ts'],
    testTimeout: 120_000,
    hookTimeout: 90_000,
    expect: { poll: { timeout: 20_000 } },
    // Some flows measure times, which a busy machine upsets once in a while.
    retry: 2,
    maxWorkers: process.env.FLOW_WORKERS ? Number(process.env.FLOW_WORKERS) : '50%',
  },
});
