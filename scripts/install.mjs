import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { run, stop } from './run.mjs';

const STAMP = 'node_modules/.installed';

/** Installs the packages when they are missing or the lock file has changed since. */
export async function installPackages() {
  const [major] = process.versions.node.split('.').map(Number);
  if (major < 20) stop(`Tavio needs Node 20 or later; this is ${process.versions.node}.`);

  const wanted = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === wanted) return;

  console.log('Installing packages, which takes a minute or two …');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  const { ok, output } = await run(npm, ['ci', '--no-audit', '--no-fund']);
  if (!ok) {
    const offline = /ENOTFOUND|ECONNREFUSED|EAI_AGAIN|ETIMEDOUT/.test(output);
    stop(
      offline
        ? 'The package registry does not answer: connect to the network and start again.'
        : `npm could not install the packages:\n${output.trim()}`,
    );
  }
  writeFileSync(STAMP, wanted);
}
