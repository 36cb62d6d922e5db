import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

/** Runs a command in sight of the user and ends this process when it fails. */
export function run(command, args, options = {}) {
  const { status, error } = spawnSync(command, args, { stdio: 'inherit', ...options });
  if (status === 0) return;
  if (error) console.error(error.message);
  console.error(`FAILED: ${[command, ...args].join(' ')}`);
  process.exit(status || 1);
}

export function installPackages() {
  // npm writes this file last, so a broken installation is done again
  if (existsSync('node_modules/.package-lock.json')) return;
  console.log('Installing packages');
  run('npm', ['ci', '--no-audit', '--no-fund']);
}
