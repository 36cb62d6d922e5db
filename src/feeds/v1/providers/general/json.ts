import type { PipesFeed } from '../../../../core/types/feed';
import { http } from '../../../../core/utils/http';
import { NETWORK_TIMEOUT } from '../../../client/constants';
import type { RequestParameters } from '../../types';

export const json = ({ url }: RequestParameters): Promise<PipesFeed> =>
  fetchRequest(url).catch(reject('could not fetch json', { url }));

/** Resolves with the parsed JSON at the address, and rejects if there is none. */
async function fetchRequest(url = ''): Promise<PipesFeed> {
  const { data } = await http.get<PipesFeed>(url, { responseType: 'json', timeout: NETWORK_TIMEOUT });
  return data;
}

const reject = (message: string, extra: object) => (error: unknown) =>
  Promise.reject({ message, ...extra, error });
