/**
 * Turns the lines of each language into a WebVTT text, with one cue for each full five seconds of
 * the film.
 */
const LINE_SECONDS = 5;

const lines: Readonly<Record<string, readonly string[]>> = {
  en: [
    'Good evening, wood.',
    'Who is awake?',
    'One tree, two trees,',
    'three trees and me.',
    'Listen. A leaf fell down.',
    'Hop, hop, hop.',
  ],
  es: [
    'Buenas noches, bosque.',
    '¿Quién está despierto?',
    'Un árbol, dos árboles,',
    'tres árboles y yo.',
    'Escucha. Cayó una hoja.',
    'Salta, salta, salta.',
  ],
};

/** The film's subtitles, by language. The same lines repeat until the film ends. */
export const subtitles = (seconds: number): Readonly<Record<string, string>> =>
  Object.fromEntries(Object.entries(lines).map(([language, said]) => [language, toVtt(said, seconds)]));

function toVtt(said: readonly string[], seconds: number): string {
  // A film of 60 seconds gets 12 cues, so the six lines are said twice. A rest shorter than five
  // seconds stays without text.
  const cues = Array.from({ length: Math.floor(seconds / LINE_SECONDS) }, (_, index) => {
    const start = index * LINE_SECONDS;
    // Ends a second before the next cue: 0 to 4, then 5 to 9.
    return `${clock(start)} --> ${clock(start + LINE_SECONDS - 1)}\n${said[index % said.length]}\n`;
  });
  // The line breaks add up to the empty line that WebVTT needs between blocks.
  return ['WEBVTT\n', ...cues].join('\n');
}

/**
 * Takes whole seconds below one hour: 65 becomes 00:01:05.000.
 */
const clock = (seconds: number) =>
  `00:${String(Math.floor(seconds / 60)).padStart(2, '0')}:${String(seconds % 60).padStart(2, '0')}.000`;
