import { spawnSync } from 'node:child_process';

/** Runs a command and shows its output. Ends this process if the command fails. */
export function run(command, args) {
  const { status, error } = spawnSync(command, args, { stdio: 'inherit' });
  if (status === 0) return;
  if (error) console.error(error.message);
  console.error(`FAILED: ${[command, ...args].join(' ')}`);
  process.exit(status || 1);
}
