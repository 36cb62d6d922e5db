export interface Received {
  readonly answer: Response;
  readonly text: string;
}

const underWay = new Map<string, Promise<Received>>();

/** Asks for addresses before the code that reads them has run; each answer serves the first request for its address. */
export function askAhead(urls: readonly (string | undefined)[]): void {
  for (const url of urls) {
    if (!url) continue;
    const received = receive(fetch(url));
    // whoever takes it hears of the failure
    received.catch(() => undefined);
    underWay.set(url, received);
  }
}

export function takeAhead(url: string): Promise<Received> | undefined {
  const received = underWay.get(url);
  underWay.delete(url);
  return received;
}

export async function receive(asked: Promise<Response>): Promise<Received> {
  const answer = await asked;
  return { answer, text: await answer.text() };
}
