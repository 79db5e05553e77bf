import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { checkAndroidProject } from './android/checkProject.mjs';
import { installPackages } from './install.mjs';
import { installChromium } from './installChromium.mjs';
import { runTool } from './run.mjs';
import { exportWeb } from './webBuild.mjs';

/**
 * `npm test`: every check that the project has. What does not depend on each other runs side by side.
 * Each check counts as one, and each unit and flow test as one.
 */
const REPORTS = 'build/reports';
const total = { passed: 0, failed: 0 };

async function check(name, work) {
  const start = performance.now();
  const { ok, output, passed = ok ? 1 : 0, failed = ok ? 0 : 1 } = await work();
  total.passed += passed;
  total.failed += failed;
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (!ok) console.log(output.trimEnd());
  return ok;
}

async function vitest(name, args, options) {
  const report = join(REPORTS, `${name}.json`);
  const command = [
    'run',
    ...args,
    // Says what failed, with what that test wrote to the console.
    '--reporter=minimal',
    '--silent=passed-only',
    '--reporter=json',
    `--outputFile.json=${report}`,
  ];
  const result = await runTool('vitest', command, options);
  if (!existsSync(report)) return { ...result, ok: false };
  const { numPassedTests: passed, numFailedTests: failed } = JSON.parse(
    readFileSync(report, 'utf8'),
  );
  // A file that can't be loaded fails without failing a test.
  return { ...result, passed, failed: failed || (result.ok ? 0 : 1) };
}

const tool =
  (name, ...args) =>
  () =>
    runTool(name, args, { env: { CI: '1' } });

await installPackages();
await installChromium();
rmSync(REPORTS, { recursive: true, force: true });
mkdirSync(REPORTS, { recursive: true });

const sources = async () => {
  await check('format', tool('prettier', '--check', '--log-level', 'warn', '.'));
  await check('lint', tool('eslint', '.', '--max-warnings', '0'));
};
const types = async () => {
  await check('types, Android', tool('tsc', '--project', 'tsconfig.json'));
  await check('types, browser', tool('tsc', '--project', 'tsconfig.web.json'));
};
const phone = async () => {
  const bundle = ['export', '--platform', 'android', '--output-dir', 'build/android'];
  await check('Android bundle', tool('expo', ...bundle));
  await check('Android project', checkAndroidProject);
};
const browser = async () => {
  if (!(await check('browser build', exportWeb))) return;
  const flows = ['--config', 'tests/vitest.config.mts', '--reporter=./scripts/progress.mjs'];
  await check('flow tests', () => vitest('flows', flows, { live: true }));
};
const units = () => check('unit tests', () => vitest('units', []));

console.log('Checking. A first run takes some minutes …');
// The flow tests are the longest and measure time-outs, so they have the machine to themselves.
await Promise.all([sources(), types(), units(), phone()]);
await browser();

console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed > 0 ? 1 : 0;
