import { findChromium, HEADLESS } from './chromium.mjs';
import { run, stop } from './run.mjs';

const ADVICE =
  'Install Chromium (on Debian: apt-get install chromium), or name one in CHROMIUM_PATH.';

/**
 * The flow tests need a Chromium. Where the system's packages may be installed, this brings the quick
 * one, or else the usual one if there is none at all.
 */
export async function installChromium() {
  if (findChromium([HEADLESS])) return;
  const mayInstall = process.platform === 'linux' && process.getuid?.() === 0;
  if (mayInstall) {
    console.log('Installing Chromium …');
    const apt = (...command) =>
      run('apt-get', ['-qq', '-o', 'Acquire::http::Timeout=20', ...command], {
        env: { DEBIAN_FRONTEND: 'noninteractive' },
      });
    await apt('update');
    await apt('install', '-y', '--no-remove', HEADLESS);
    if (findChromium()) return;
    const { output } = await apt('install', '-y', 'chromium');
    console.log(output.trim());
  }
  if (!findChromium()) stop(`Chromium is missing. ${ADVICE}`);
}
