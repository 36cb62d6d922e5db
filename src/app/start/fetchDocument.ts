import { type HttpAnswer, http } from '../../core/utils/http';

const askedAhead = new Map<string, Promise<HttpAnswer>>();

/** A published document as it comes. What was asked for ahead answers once: a second try asks anew. */
export function fetchDocument(url: string): Promise<HttpAnswer> {
  const answer = askedAhead.get(url) ?? http.get(url, { responseType: 'json' });
  askedAhead.delete(url);
  return answer;
}

/** What fails before anybody needs it is forgotten: the network may be back by then. */
export function askAhead(url: string): void {
  const answer = fetchDocument(url);
  askedAhead.set(url, answer);
  answer.catch(() => askedAhead.delete(url));
}
