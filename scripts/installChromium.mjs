import { findChromium } from './chromium.mjs';
import { run, stop } from './run.mjs';

const ADVICE =
  'Install Chromium (on Debian: apt-get install chromium), or name one in CHROMIUM_PATH.';

/** The flow tests need a Chromium. Where the system's packages may be installed, this brings one. */
export async function installChromium() {
  if (findChromium()) return;
  const mayInstall = process.platform === 'linux' && process.getuid?.() === 0;
  if (!mayInstall) stop(`The tests need a browser. ${ADVICE}`);

  console.log('Installing Chromium …');
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  await run('apt-get', ['update', '-qq'], { env });
  const { ok, output } = await run('apt-get', ['install', '-y', '-qq', 'chromium'], { env });
  if (!ok || !findChromium()) stop(`${output.trim()}\nChromium could not be installed. ${ADVICE}`);
}
