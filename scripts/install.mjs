import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome'];

/** The browsers, a display for their windows, and what WebKit needs to play films. */
const WEBKIT_AND_FIREFOX = [
  'webkit2gtk-driver',
  'firefox-esr',
  'xvfb',
  'gstreamer1.0-plugins-good',
  'gstreamer1.0-plugins-bad',
  'gstreamer1.0-libav',
];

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
  install(['chromium'], 'No Chromium found. Install it, or name its path in the setting CHROMIUM.');
  return findBrowser();
}

/** Installs Debian's packages for the tests in WebKit and Firefox, unless they are installed. */
export function installWebKitAndFirefox() {
  const { status } = spawnSync('dpkg', ['--status', ...WEBKIT_AND_FIREFOX], { stdio: 'ignore' });
  if (status === 0) return;
  const names = WEBKIT_AND_FIREFOX.join(' ');
  install(WEBKIT_AND_FIREFOX, `The tests in WebKit and Firefox need Debian with these packages: ${names}`);
}

/** Installs packages of Debian. A user who can't do that gets the advice instead, and this process ends. */
function install(packages, advice) {
  if (process.getuid?.() !== 0) {
    console.error(advice);
    process.exit(1);
  }
  console.log(`Installing ${packages.join(' ')}`);
  run('apt-get', ['update', '-qq']);
  run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...packages]);
}

function findBrowser() {
  const directories = (process.env.PATH ?? '').split(delimiter);
  return BROWSERS.flatMap((name) => directories.map((directory) => join(directory, name))).find(existsSync);
}
