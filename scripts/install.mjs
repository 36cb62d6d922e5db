import { existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome'];

// npm writes this file last, so a broken installation is done again
const INSTALLED = 'node_modules/.package-lock.json';

/** Installs what the lock file names, unless that was done since it last changed. */
export function installPackages() {
  if (existsSync(INSTALLED) && statSync(INSTALLED).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  console.log('Installing packages');
  run('npm', ['ci', '--no-audit', '--no-fund']);
}

/** The path of a Chromium: the setting CHROMIUM, one that is installed, or else Debian's, installed now. */
export function installBrowser() {
  const found = process.env.CHROMIUM || findBrowser();
  if (found) return found;
  if (process.getuid?.() !== 0) {
    console.error('No Chromium found. Install it, or name its path in the setting CHROMIUM.');
    process.exit(1);
  }
  console.log('Installing Chromium');
  run('apt-get', ['update', '-qq']);
  run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium']);
  return findBrowser();
}

function findBrowser() {
  const directories = (process.env.PATH ?? '').split(delimiter);
  return BROWSERS.flatMap((name) => directories.map((directory) => join(directory, name))).find(existsSync);
}
