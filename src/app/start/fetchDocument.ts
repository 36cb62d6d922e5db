import { type HttpAnswer, http } from '../../core/utils/http';

const askedAhead = new Map<string, Promise<HttpAnswer>>();

/** Fetches a published document. A request made in advance is used once, the next call sends a new one. */
export function fetchDocument(url: string): Promise<HttpAnswer> {
  const answer = askedAhead.get(url) ?? http.get(url, { responseType: 'json' });
  askedAhead.delete(url);
  return answer;
}

/** Requests a document in advance. A failed request is forgotten, so that `fetchDocument` tries again. */
export function askAhead(url: string): void {
  const answer = fetchDocument(url);
  askedAhead.set(url, answer);
  answer.catch(() => askedAhead.delete(url));
}
