import { existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome'];

// npm writes this file last, so it is missing or old if an installation was interrupted
const INSTALLED = 'node_modules/.package-lock.json';

/** Installs the packages, unless they were installed after the last change of the lock file. */
export function installPackages() {
  if (existsSync(INSTALLED) && statSync(INSTALLED).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  console.log('Installing packages');
  run('npm', ['ci', '--no-audit', '--no-fund']);
}

/** Returns the path of Chromium. Installs Debian's package if there is no Chromium yet. */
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
