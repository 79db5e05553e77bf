import { readFileSync } from 'node:fs';
import { run, stop } from './run.mjs';

const packagesIn = (file) => {
  try {
    return JSON.parse(readFileSync(file, 'utf8')).packages;
  } catch {
    return {};
  }
};

/** npm leaves a list of what it has installed, which has to hold all that the lock file asks for. */
function isInstalled() {
  const installed = packagesIn('node_modules/.package-lock.json');
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) =>
      !path.startsWith('node_modules/') || optional || installed[path]?.version === version,
  );
}

/** Whether this Node is among those that package.json names, as in "^20.19.4 || >=25.0.0". */
function suits(versions) {
  const numbersIn = (text) => text.match(/\d+/g).map(Number);
  const own = numbersIn(process.versions.node);
  return versions.split('||').some((range) => {
    const least = numbersIn(range);
    if (own[0] !== least[0]) return range.includes('>=') && own[0] > least[0];
    const differs = least.findIndex((number, place) => number !== own[place]);
    return differs === -1 || own[differs] > least[differs];
  });
}

/** Installs the packages when some are missing or of another version. */
export async function installPackages() {
  const { node } = JSON.parse(readFileSync('package.json', 'utf8')).engines;
  if (!suits(node)) stop(`Tavio needs Node ${node}; this is ${process.versions.node}.`);
  if (isInstalled()) return;

  console.log('Installing packages, which takes a minute or two …');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  const { ok, output } = await run(npm, ['ci', '--no-audit', '--no-fund']);
  if (ok) return;
  const offline = /ENOTFOUND|ECONNREFUSED|EAI_AGAIN|ETIMEDOUT/.test(output);
  stop(
    offline
      ? 'The package registry does not answer: connect to the network and start again.'
      : `npm could not install the packages:\n${output.trim()}`,
  );
}
