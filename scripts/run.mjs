import { spawnSync } from 'node:child_process';

/** Runs a command and shows its output. Ends this process if the command fails. */
export function run(command) {
  const status = statusOf(command);
  if (status === 0) return;
  console.error(`FAILED: ${command}`);
  process.exit(status || 1);
}

/** Runs a command and shows its output. Returns 0 if the command succeeds. */
export function statusOf(command) {
  // without a shell, Windows does not find npm and npx
  return spawnSync(command, { stdio: 'inherit', shell: true }).status;
}
