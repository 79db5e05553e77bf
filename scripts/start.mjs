import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { installPackages } from './install.mjs';
import { buildIfStale, WEB_BUILD } from './webBuild.mjs';

/** `npm start` runs the built app; with `--dev` Metro serves it and refreshes it while you write. */
const isDev = process.argv.includes('--dev');
const children = [];

function start(args, env) {
  const child = spawn(process.execPath, args, {
    env: { ...process.env, ...env },
    stdio: ['ignore', 'inherit', 'inherit'],
  });
  children.push(child);
  child.on('exit', (code) => end(code ?? 0));
}

function end(code) {
  children.forEach((child) => child.kill());
  process.exit(code);
}

function freePort() {
  return new Promise((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });
}

process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));
// Whoever ends npm ends its shell, which does not pass that on.
const parent = process.ppid;
if (process.env.npm_command) setInterval(() => process.ppid !== parent && end(0), 500).unref();

await installPackages();
const sandbox = ['--import', 'tsx', 'sandbox/main.ts'];
if (isDev) {
  const port = await freePort();
  start(['node_modules/expo/bin/cli', 'start', '--port', String(port)], {
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    BROWSER: 'none',
  });
  start(sandbox, { METRO_PORT: String(port) });
} else {
  await buildIfStale();
  start(sandbox, { WEB_BUILD });
}
