const STREAM = '#EXT-X-STREAM-INF:';
/** Lines of a main playlist that are useless offline. */
const UNUSED = /^#EXT-X-(I-FRAME-STREAM-INF|SESSION-KEY|SESSION-DATA)/;
const ADDRESS = /URI="([^"]+)"/;

export const isMainList = (list: string): boolean => list.includes(STREAM);

/** Whether the playlist contains the whole film. The playlist of a live stream never does. */
export const isComplete = (list: string): boolean => list.includes('#EXT-X-ENDLIST');

/** Returns the main playlist with only the best video stream, and with its audio and subtitle tracks. */
export function withOneStream(list: string): string {
  const lines = linesOf(list);
  const streams = lines.filter((line) => line.startsWith(STREAM));
  const best = streams.reduce((one, other) => (bandwidth(other) > bandwidth(one) ? other : one));
  return lines
    .filter((line, index) => {
      if (UNUSED.test(line)) return false;
      if (line.startsWith(STREAM)) return line === best;
      if (line.startsWith('#EXT-X-MEDIA:'))
        return best.includes(`="${/GROUP-ID="([^"]*)"/.exec(line)?.[1]}"`);
      return line.startsWith('#') || lines[index - 1] === best;
    })
    .join('\n');
}

/** Returns the playlist with each address replaced by the result of `rename`. */
export const renameAddresses = (list: string, rename: (address: string) => string): string =>
  linesOf(list)
    .map((line) =>
      line.startsWith('#')
        ? line.replace(ADDRESS, (_, address: string) => `URI="${rename(address)}"`)
        : rename(line),
    )
    .join('\n');

const linesOf = (list: string) => list.split(/\s*\n\s*/).filter(Boolean);

const bandwidth = (line: string) => Number(/[:,]BANDWIDTH=(\d+)/.exec(line)?.[1] ?? 0);
