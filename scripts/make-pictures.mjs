// Draws the demo's pictures and icons; their drawings are in demo/content/draw.
import { runnerImport } from 'vite';

const { module } = await runnerImport('demo/content/draw/render.ts');
await module.render();
