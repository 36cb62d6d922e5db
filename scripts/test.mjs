// Runs the named groups of checks and tests, and stops at the first failure.
import { readFileSync, rmSync } from 'node:fs';
import { argv, chdir, exit } from 'node:process';
import { fileURLToPath } from 'node:url';
import { installBrowser, installPackages, installWebKitAndFirefox } from './install.mjs';
import { statusOf } from './run.mjs';

const RESULTS = '.cache/test-results.json';
const REPORTERS = `--reporter=default --reporter=json --outputFile.json=${RESULTS}`;

const total = { passed: 0, failed: 0 };

const groups = {
  /** The quick checks come first. */
  standard() {
    installBrowser();
    check('Format and lint', 'npx biome check .');
    check('Types', 'npx tsc --noEmit');
    test('Unit tests', 'unit');
    test('Browser tests', 'browser');
    check('Production build', 'node scripts/check-build.mjs');
    check('Native bundles', 'node scripts/bundle.mjs .cache/native');
    test('Native tests', 'native');
  },
  'webkit-firefox'() {
    installWebKitAndFirefox();
    test('Tests in WebKit and Firefox', 'webkit-firefox');
  },
};

process.on('exit', (code) => {
  if (code !== 0) total.failed ||= 1; // an installation has failed
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
});
chdir(fileURLToPath(new URL('..', import.meta.url)));
installPackages();
for (const name of argv.slice(2)) groups[name]();

function check(title, command) {
  const succeeded = succeeds(title, command);
  count({ passed: Number(succeeded), failed: Number(!succeeded) });
}

function test(title, project) {
  rmSync(RESULTS, { force: true });
  const succeeded = succeeds(title, `npx vitest run --project ${project} ${REPORTERS}`);
  const { passed, failed } = readResults();
  // a run can fail although no test failed: a test file may not load, or an error may follow the last test
  count({ passed, failed: succeeded ? failed : Math.max(failed, 1) });
}

function succeeds(title, command) {
  console.log(`\n== ${title}`);
  return statusOf(command) === 0;
}

function readResults() {
  try {
    const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(RESULTS, 'utf8'));
    return { passed: numPassedTests, failed: numFailedTests };
  } catch {
    return { passed: 0, failed: 0 };
  }
}

function count({ passed, failed }) {
  total.passed += passed;
  total.failed += failed;
  if (failed > 0) exit(1);
}
