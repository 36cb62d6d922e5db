/*
 * Simulates the device's network: requests of the app go out through Node's fetch, and their
 * results come back as events instead of return values. sendRequest brings the argument lists of
 * iOS and Android into one shape for send, which emits the response, its data and its completion
 * in that order. The request's number ties these events together, and also leads abortRequest to
 * the right controller. setOnline changes a flag that send reads before it fetches.
 */
import { setImmediate as nextTurn } from 'node:timers/promises';
import { servicesOrigin } from '../../../src/config/settings';
import type { Blobs } from './blobs';
import type { Model } from './models';

interface Options {
  readonly model: Model;
  /** The demo server's origin. It replaces the origin of the services that is built into the app. */
  readonly origin: string;
  readonly blobs: Blobs;
  readonly emit: (event: string, details: unknown) => void;
}

interface Request {
  readonly method: string;
  readonly url: string;
  readonly headers: Record<string, string>;
  readonly data: {
    readonly string?: string;
    readonly formData?: readonly { readonly fieldName: string; readonly string: string }[];
  };
  readonly responseType: string;
}

type AppleRequest = [request: Request, tellNumber: (id: number) => void];
type AndroidRequest = [
  method: string,
  url: string,
  id: number,
  headers: Record<string, string>,
  data: Request['data'],
  responseType: string,
];

export function createNetwork({ model, origin, blobs, emit }: Options) {
  // An entry lasts from the start of send to its `finally` block, so aborting an unknown or
  // finished number does nothing.
  const running = new Map<number, AbortController>();
  let isOnline = true;
  let lastRequest = 0;

  async function send(id: number, { method, url, headers, data, responseType }: Request): Promise<void> {
    const abortion = new AbortController();
    // This must precede the first await, so that an abort right after the request already finds
    // its controller.
    running.set(id, abortion);
    await nextTurn(); // on Android, React Native must note the request before its response arrives
    try {
      // Thrown inside the `try`, so that the app learns of it as a completion event with this
      // message.
      if (!isOnline) throw new Error('The device is offline');
      const address = url.replace(servicesOrigin, origin);
      // An empty string counts as no body, because fetch refuses a GET request with any body but
      // null or undefined.
      const answer = await fetch(address, {
        method,
        headers,
        body: data.formData ? toForm(data.formData) : data.string || undefined,
        signal: abortion.signal,
      });
      const content = Buffer.from(await answer.arrayBuffer());
      // The app gets the `url` that it asked for, not the replaced address.
      emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
      emit('didReceiveNetworkData', [id, readAs(responseType, content)]);
      emit('didCompleteNetworkResponse', [id, '', false]);
    } catch (error) {
      // An aborted request ends without a completion event. A status such as 404 does not lead
      // here, since fetch only rejects when it gets no usable response.
      if (!abortion.signal.aborted) emit('didCompleteNetworkResponse', [id, (error as Error).message, false]);
    } finally {
      running.delete(id);
    }
  }

  function readAs(responseType: string, content: Buffer): unknown {
    if (responseType === 'blob') return blobs.keep(content);
    return content.toString(responseType === 'base64' ? 'base64' : 'utf8');
  }

  const state = () => ({
    type: isOnline ? 'wifi' : 'none',
    isConnected: isOnline,
    isInternetReachable: isOnline,
    details: isOnline ? {} : null,
  });

  return {
    requests: {
      // on iOS the native side numbers the requests, on Android React Native passes the number in
      sendRequest(...given: AppleRequest | AndroidRequest) {
        if (model.isApple) {
          const [request, tellNumber] = given as AppleRequest;
          lastRequest += 1;
          tellNumber(lastRequest);
          void send(lastRequest, request);
        } else {
          const [method, url, id, headers, data, responseType] = given as AndroidRequest;
          void send(id, { method, url, headers, data, responseType });
        }
      },
      abortRequest: (id: number) => running.get(id)?.abort(),
    },
    information: { getCurrentState: async () => state() },
    setOnline(online: boolean): void {
      // Requests that have passed the check in send go on regardless.
      isOnline = online;
      emit('netInfo.networkStatusDidChange', state());
    },
  };
}

function toForm(parts: NonNullable<Request['data']['formData']>): FormData {
  const form = new FormData();
  // `append` keeps parts that share a field name, where `set` would keep only the last.
  for (const { fieldName, string } of parts) form.append(fieldName, string);
  return form;
}
