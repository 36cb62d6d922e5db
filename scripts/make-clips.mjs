// Makes the demo's clips with ffmpeg; what they show is in demo/content/film.
import { runnerImport } from 'vite';

const { module } = await runnerImport('demo/content/film/makeClips.ts');
await module.makeClips();
