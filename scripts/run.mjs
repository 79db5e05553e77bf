import { spawn } from 'node:child_process';

/** Ends with one line that says what to do, and no stack. */
export function stop(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}

const COLOURS = process.stdout.isTTY ? {} : { NO_COLOR: '1' };

/** Runs a command and collects what it prints; with `live` it prints as it goes. */
export function run(command, args, { live = false, env = {}, cwd } = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, ...COLOURS, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
      stdio: ['ignore', live ? 'inherit' : 'pipe', live ? 'inherit' : 'pipe'],
    });
    let output = '';
    child.stdout?.on('data', (data) => (output += data));
    child.stderr?.on('data', (data) => (output += data));
    child.on('error', (error) => resolve({ ok: false, output: `${output}${error.message}\n` }));
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}

/** Runs a program of an installed package. */
export const runTool = (name, args, options) =>
  run(process.execPath, [`node_modules/.bin/${name}`, ...args], options);
