// Makes the demo's video and sound files with ffmpeg. The code is in demo/content/film.
import { runnerImport } from 'vite';

const { module } = await runnerImport('demo/content/film/makeClips.ts');
await module.makeClips();
