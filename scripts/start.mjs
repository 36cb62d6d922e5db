// Serves the app and its demo content on one port.
import { chdir } from 'node:process';
import { fileURLToPath } from 'node:url';
import { installPackages } from './install.mjs';

chdir(fileURLToPath(new URL('..', import.meta.url)));
installPackages();

const { createServer } = await import('vite');
const port = Number(process.env.PORT || 8080);
const server = await createServer({ server: { port, strictPort: true } });
await server.listen();
console.log(`The app is at http://localhost:${port}`);
