import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const BROWSERS = ['chromium', 'chromium-browser', 'google-chrome'];

/** Where macOS and Windows install Chrome. Their PATH does not name these folders. */
const CHROME = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  ...[process.env.PROGRAMFILES, process.env.LOCALAPPDATA].map(
    (folder) => `${folder}/Google/Chrome/Application/chrome.exe`,
  ),
];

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
  run('npm ci --no-audit --no-fund');
}

/** Returns the path of Chromium or Chrome. Installs Debian's package if there is no such browser yet. */
export function installBrowser() {
  if (!findBrowser()) {
    const advice = 'No Chromium found. Install it, or name its path in the environment variable CHROMIUM.';
    install(['chromium'], advice);
  }
  return findBrowser();
}

/** Returns the path of Chromium or Chrome, or undefined if neither is installed. */
export function findBrowser() {
  const directories = (process.env.PATH ?? '').split(delimiter);
  const inPath = BROWSERS.flatMap((name) => directories.map((directory) => join(directory, name)));
  return process.env.CHROMIUM || [...inPath, ...CHROME].find(existsSync);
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
  run('apt-get update -qq');
  run(`apt-get install -y -qq --no-install-recommends ${packages.join(' ')}`);
}
