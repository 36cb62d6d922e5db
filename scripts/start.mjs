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
// if the port is taken, Vite takes the next one that is free
const server = await createServer({ server: { port, host } });
await server.listen();
const { local, network } = server.resolvedUrls;
for (const address of [...local, ...network]) console.log(`The app is at ${address}`);
