// Makes the demo's picture files, icons among them. The code is in demo/content/draw.
import { runnerImport } from 'vite';

const { module } = await runnerImport('demo/content/draw/render.ts');
await module.render();
