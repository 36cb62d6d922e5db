import { setTimeout as wait } from 'node:timers/promises';
import type { Exchange } from './respond';

/** The speed of the posed mobile network, in bytes per millisecond. */
const SPEED = 400;

/** Returns the network that the requesting page poses with, or undefined if the page does not pose. */
export const networkOf = ({ request }: Pick<Exchange, 'request'>): string | undefined =>
  /posed-network=(\w+)/.exec(request.headers.cookie ?? '')?.[1];

export async function* slowly(chunks: AsyncIterable<Buffer>): AsyncGenerator<Buffer> {
  for await (const chunk of chunks) {
    await wait(chunk.length / SPEED);
    yield chunk;
  }
}
