// Serves the app and its demo content on one port.
import { chdir } from 'node:process';
import { fileURLToPath } from 'node:url';
import { installPackages } from './install.mjs';

chdir(fileURLToPath(new URL('..', import.meta.url)));
installPackages();

const { createServer } = await import('vite');
const port = Number(process.env.PORT || 8080);
// `--host` lets other devices in the network open the app
const host = process.argv.includes('--host');
const server = await createServer({ server: { port, host, strictPort: true } });
try {
  await server.listen();
} catch (error) {
  console.error(`${error.message}. Choose another: PORT=${port + 1} npm start`);
  process.exit(1);
}
const { local, network } = server.resolvedUrls;
for (const address of [...local, ...network]) console.log(`The app is at ${address}`);
