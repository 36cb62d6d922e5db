const underWay = new Map<string, Promise<Response>>();

/** Asks for addresses before the code that reads them has run; each answer serves the first request for its address. */
export function askAhead(urls: readonly (string | undefined)[]): void {
  for (const url of urls) {
    if (!url) continue;
    const answer = fetch(url).then(withBody);
    // whoever takes it hears of the failure
    answer.catch(() => undefined);
    underWay.set(url, answer);
  }
}

export function takeAhead(url: string): Promise<Response> | undefined {
  const answer = underWay.get(url);
  underWay.delete(url);
  return answer;
}

/** The browser hands a body over piece by piece, between whatever else the page does: it begins at once. */
const withBody = async (answer: Response) =>
  answer.status === 200 ? new Response(await answer.arrayBuffer(), answer) : answer;
