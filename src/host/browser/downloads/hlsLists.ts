const STREAM = '#EXT-X-STREAM-INF:';
/** Named by a main list, and of no use without a network. */
const UNUSED = /^#EXT-X-(I-FRAME-STREAM-INF|SESSION-KEY|SESSION-DATA)/;
const ADDRESS = /URI="([^"]+)"/;

export const isMainList = (list: string): boolean => list.includes(STREAM);

/** Whether the list names all that there is; a live stream's never does. */
export const isComplete = (list: string): boolean => list.includes('#EXT-X-ENDLIST');

/** The main list with the best of its pictures alone, and the sounds and texts that belong to them. */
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

/** The list with other addresses in place of its own. */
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
