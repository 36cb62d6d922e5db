/*
 * Makes the demo's video and sound files with ffmpeg. It first photographs one still picture for
 * each scene and animal into a temporary directory, and walk then turns a pair of them into a
 * moving film. The films become plain files, pieces for a live stream, or separate streams joined
 * by a master playlist. The ffmpeg runs block and follow one another, so a later clip can be cut
 * from an earlier one. The program ffmpeg must be installed, and the first run that fails ends the
 * whole job.
 */
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { drawAnimal } from '../draw/animals';
import { type Drawing, withPhotographer } from '../draw/photograph';
import { frame } from '../draw/pictures';
import { drawScene, type Hour, hours } from '../draw/scenes';
import type { Animal, Scene } from '../types';
import { subtitles } from './subtitles';

/**
 * Relative to the working directory, so the program has to start in the directory that contains
 * demo.
 */
const CLIPS = 'demo/content/clips';

interface Film {
  readonly animal: Animal;
  readonly scene: Scene;
  readonly seconds: number;
}

/**
 * The pictures are stored under the names of scene and animal in one directory, so no scene may
 * share its name with an animal.
 */
const films = {
  stroll: { animal: 'fox', scene: 'hills', seconds: 120 },
  tracks: { animal: 'owl', scene: 'forest', seconds: 60 },
  long: { animal: 'mouse', scene: 'sea', seconds: 200 },
  live: { animal: 'frog', scene: 'meadow', seconds: 30 },
} as const satisfies Readonly<Record<string, Film>>;

/** Writes all clips of the demo content. The films show an animal that walks through a scene, and a clock. */
export async function makeClips(): Promise<void> {
  const parts = mkdtempSync(join(tmpdir(), 'clips-'));
  for (const directory of ['tracks', 'live', 'broken'])
    mkdirSync(join(CLIPS, directory), { recursive: true });
  // The temporary pictures are removed even if a run fails. Clips that were finished by then stay.
  try {
    await drawParts(parts);
    ffmpeg(...walk(parts, films.stroll), ...plain, `${CLIPS}/stroll.mp4`);
    // Copies the first 45 seconds without encoding them again, so stroll.mp4 must exist by now.
    ffmpeg('-i', `${CLIPS}/stroll.mp4`, '-t', '45', '-c', 'copy', ...plain, `${CLIPS}/short.mp4`);
    ffmpeg(...walk(parts, films.long), ...plain, `${CLIPS}/long.mp4`);
    ffmpeg(...walk(parts, films.live), ...inPieces('live'));
    makeTracks(parts);
    // The melody strikes a note each half second. With the root 262 the notes lie 0, 7, 2, 9 and 4
    // semitones above it, then repeat.
    ffmpeg('-f', 'lavfi', '-i', melody(60, 262), ...sound, `${CLIPS}/song.m4a`);
    // A well-formed playlist of 15 pieces of 4 seconds, whose piece is not written by any step
    // here.
    writeFileSync(`${CLIPS}/broken/index.m3u8`, playlist(60, Array(15).fill('missing.m4s')));
  } finally {
    rmSync(parts, { recursive: true });
  }
}

/** Makes the clip with two languages: one video stream, two sound streams and two subtitle streams. */
function makeTracks(parts: string): void {
  // All streams take their length from the same film, so picture, sound and text end together.
  const { seconds } = films.tracks;
  ffmpeg(...walk(parts, films.tracks, 'silent'), ...streamed('tracks/video'));
  ffmpeg('-f', 'lavfi', '-i', melody(seconds, 262), ...sound, ...streamed('tracks/sound-en'));
  // The same tune from a lower root, so one can hear which language is playing.
  ffmpeg('-f', 'lavfi', '-i', melody(seconds, 175), ...sound, ...streamed('tracks/sound-es'));
  // The languages become part of the file names, and MASTER refers to exactly these names. A new
  // language needs an entry there too.
  for (const [language, text] of Object.entries(subtitles(seconds))) {
    writeFileSync(`${CLIPS}/tracks/text-${language}.vtt`, text);
    // The whole text is a single piece as long as the film.
    writeFileSync(`${CLIPS}/tracks/text-${language}.m3u8`, playlist(seconds, [`text-${language}.vtt`]));
  }
  writeFileSync(`${CLIPS}/tracks/index.m3u8`, MASTER);
}

/**
 * The addresses are relative to this playlist, so they must match the files that makeTracks writes
 * beside it. Size and codecs describe what walk and sound produce and have to change with them.
 * The first line must be #EXTM3U, so nothing may come before it.
 */
const MASTER = `#EXTM3U
#EXT-X-VERSION:7
#EXT-X-MEDIA:TYPE=AUDIO,GROUP-ID="sound",NAME="English",LANGUAGE="en",DEFAULT=YES,AUTOSELECT=YES,URI="sound-en.m3u8"
#EXT-X-MEDIA:TYPE=AUDIO,GROUP-ID="sound",NAME="Español",LANGUAGE="es",DEFAULT=NO,AUTOSELECT=YES,URI="sound-es.m3u8"
#EXT-X-MEDIA:TYPE=SUBTITLES,GROUP-ID="text",NAME="English",LANGUAGE="en",DEFAULT=NO,AUTOSELECT=NO,URI="text-en.m3u8"
#EXT-X-MEDIA:TYPE=SUBTITLES,GROUP-ID="text",NAME="Español",LANGUAGE="es",DEFAULT=NO,AUTOSELECT=NO,URI="text-es.m3u8"
#EXT-X-STREAM-INF:BANDWIDTH=200000,RESOLUTION=640x360,CODECS="avc1.42c01e,mp4a.40.2",AUDIO="sound",SUBTITLES="text"
video.m3u8
`;

const drawParts = (directory: string) =>
  withPhotographer(async (photograph) => {
    const of = Object.values(films);
    const scenes = of.map(
      ({ scene }): Drawing => ({
        name: scene,
        // without the sun, which would pass by again and again as the scene moves
        svg: frame(drawScene(scene, { ...(hours[0] as Hour), sun: 'none' })),
      }),
    );
    const animals = of.map(
      ({ animal }): Drawing => ({
        name: animal,
        svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-120 -320 240 340">${drawAnimal(animal)}</svg>`,
      }),
    );
    await photograph(scenes, { directory, width: 640, height: 360, type: 'png' });
    // 168 by 238 is the view box of 240 by 340 times 0.7, so the animal is not distorted. The
    // overlay in walk counts on this size.
    await photograph(animals, { directory, width: 168, height: 238, type: 'png' });
  });

/** Makes a film: an animal hops while its scene moves past. Mirrored copies of the scene hide the seams. */
function walk(parts: string, { animal, scene, seconds }: Film, silent?: 'silent'): readonly string[] {
  // A still picture repeated without end at 15 frames a second. Only the -t option below stops the
  // film.
  const picture = (name: string) => ['-loop', '1', '-framerate', '15', '-i', join(parts, `${name}.png`)];
  // The copies side by side are 1920 wide, and a window of 640 slides over them by 32 pixels a
  // second. After 40 seconds it has reached 1280, where the third copy looks just like the first,
  // so the jump back to 0 is invisible. The animal stays in the middle, as (640 - 168) / 2 is 236,
  // and hops between y 108 and 86.
  const filter = [
    '[0]split=3[a][b][c]',
    '[b]hflip[d]',
    "[a][d][c]hstack=3,crop=640:360:'mod(t*32,1280)':0[ground]",
    "[ground][1]overlay=236:'108-22*abs(sin(t*4))'",
    "drawtext=text='%{pts\\:hms}':x=24:y=24:fontsize=26:fontcolor=white:box=1:boxcolor=0x00000066:boxborderw=8",
  ];
  // The first three steps are chains of their own with named ends. The last two form one chain,
  // which ends in [out].
  const graph = `${filter.slice(0, 3).join(';')};${filter.slice(3).join(',')}[out]`;
  // The order of the inputs counts: the graph calls the scene 0 and the animal 1, and the sound is
  // mapped from 2. A key frame each 45 frames, at 15 a second, falls on each third second, where
  // the HLS options want to cut.
  return [
    ...picture(scene),
    ...picture(animal),
    ...(silent ? [] : ['-f', 'lavfi', '-i', melody(seconds, 262)]),
    ...['-filter_complex', graph, '-map', '[out]', '-t', String(seconds)],
    ...(silent ? [] : ['-map', '2:a', ...sound]),
    ...['-c:v', 'libx264', '-profile:v', 'baseline', '-pix_fmt', 'yuv420p', '-crf', '33', '-preset', 'slow'],
    ...['-g', '45', '-keyint_min', '45', '-sc_threshold', '0'],
  ];
}

const sound = ['-c:a', 'aac', '-ac', '1', '-ar', '32000', '-b:a', '32k'] as const;
/**
 * Moves the index of the file to its start, so that playing can begin before the whole file has
 * loaded.
 */
const plain = ['-movflags', '+faststart'] as const;

/** Generates a melody of bells on a scale of five notes. */
const melody = (seconds: number, root: number) =>
  `aevalsrc='0.25*exp(-5*mod(t,0.5))*sin(2*PI*mod(t,0.5)*${root}*pow(2,floor(mod(floor(t*2)*3,5)*2.4)/12))':d=${seconds}:s=32000`;

/**
 * A list size of 0 keeps all pieces in the playlist instead of only the latest ones.
 */
const HLS = ['-f', 'hls', '-hls_segment_type', 'fmp4', '-hls_time', '3', '-hls_list_size', '0'] as const;

/** Writes a stream into a single file. Its playlist names the pieces by their position in the file. */
const streamed = (path: string) => [...HLS, '-hls_flags', 'single_file', `${CLIPS}/${path}.m3u8`];

/** Writes each piece of a stream into its own file, for the moving playlist of the live stream. */
const inPieces = (directory: string) => [
  ...HLS,
  ...['-hls_fmp4_init_filename', 'head.mp4', '-hls_segment_filename', `${CLIPS}/${directory}/piece-%d.m4s`],
  `${CLIPS}/${directory}/piece.m3u8`,
];

/**
 * Gives all pieces the same length, so the list must not be empty: 60 seconds in 15 pieces are 4
 * seconds each. The target duration is rounded up, because it must be a whole number and no piece
 * may be longer.
 */
function playlist(seconds: number, pieces: readonly string[]): string {
  const length = seconds / pieces.length;
  return [
    '#EXTM3U',
    '#EXT-X-VERSION:3',
    '#EXT-X-PLAYLIST-TYPE:VOD',
    `#EXT-X-TARGETDURATION:${Math.ceil(length)}`,
    ...pieces.flatMap((piece) => [`#EXTINF:${length},`, piece]),
    '#EXT-X-ENDLIST',
    '',
  ].join('\n');
}

/**
 * Existing files are overwritten without a question. If the program cannot be started the status
 * is null, which counts as a failure as well.
 */
function ffmpeg(...options: readonly string[]): void {
  const { status, stderr } = spawnSync('ffmpeg', ['-y', '-loglevel', 'error', ...options], {
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`ffmpeg failed: ${stderr}`);
}
