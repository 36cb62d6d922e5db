// Runs all checks of the project, the quick ones first, and stops at the first failure.
import { spawnSync } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { chdir, exit } from 'node:process';
import { fileURLToPath } from 'node:url';
import { installBrowser, installPackages } from './install.mjs';

const RESULTS = 'dist/test-results.json';
const REPORTERS = ['--reporter=default', '--reporter=json', `--outputFile.json=${RESULTS}`];

chdir(fileURLToPath(new URL('..', import.meta.url)));
installPackages();
process.env.CHROMIUM = installBrowser();

const total = { passed: 0, failed: 0 };

check('Format and lint', 'npx', ['biome', 'check', '.']);
check('Types', 'npx', ['tsc', '--noEmit']);
test('Unit tests', 'unit');
test('Browser tests', 'browser');
check('Production build', 'node', ['scripts/check-build.mjs']);
check('Native bundles', 'node', ['scripts/bundle.mjs']);
test('Native tests', 'native');
finish();

function check(title, command, args) {
  const succeeded = succeeds(title, command, args);
  count({ passed: Number(succeeded), failed: Number(!succeeded) });
}

function test(title, project) {
  rmSync(RESULTS, { force: true });
  const succeeded = succeeds(title, 'npx', ['vitest', 'run', '--project', project, ...REPORTERS]);
  const { passed, failed } = readResults();
  // a run can fail although no test failed: a test file may not load, or an error may follow the last test
  count({ passed, failed: succeeded ? failed : Math.max(failed, 1) });
}

function succeeds(title, command, args) {
  console.log(`\n== ${title}`);
  return spawnSync(command, args, { stdio: 'inherit' }).status === 0;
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
  if (failed > 0) finish();
}

function finish() {
  console.log(`\n${total.passed} passed, ${total.failed} failed`);
  exit(total.failed > 0 ? 1 : 0);
}
