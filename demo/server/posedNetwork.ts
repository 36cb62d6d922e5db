import { setTimeout as wait } from 'node:timers/promises';
import type { Exchange } from './respond';

/** The speed of a mobile network, in bytes for each millisecond. */
const SPEED = 400;

/** The network that the asking device poses with; none for other visitors. */
export const networkOf = ({ request }: Pick<Exchange, 'request'>): string | undefined =>
  /posed-network=(\w+)/.exec(request.headers.cookie ?? '')?.[1];

export async function* slowly(chunks: AsyncIterable<Buffer>): AsyncGenerator<Buffer> {
  for await (const chunk of chunks) {
    await wait(chunk.length / SPEED);
    yield chunk;
  }
}
