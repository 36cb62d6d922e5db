/*
 * Builds the function that answers feed URLs through the router. Each URL is translated to a
 * provider name and parameters, and the router's response comes back to the callback together with
 * the URL and a status code.
 */
import { encode as encodeBase64 } from 'js-base64';
import { installCrashReporter } from './crashReporter';
import {
  createRouterForProviders,
  type RouterRequest,
  type RouterResponse,
} from './createRouterForProviders';
import type { PipesEngineGet, PipesNativeBridge, PipesProvider } from './types';

const ATOM_FEED = { provider: 'tessaline', type: 'TESSALINE_ATOM_FEED' };

/** Creates the engine. It sends the request for a feed to the provider named by the URL's scheme. */
export function createVettoPipesLibrary({
  release,
  providers,
  nativeBridge,
}: {
  release: string;
  providers: readonly PipesProvider[];
  nativeBridge: PipesNativeBridge;
}): PipesEngineGet {
  const router = createRouterForProviders(providers, nativeBridge);

  return (url, callback) => {
    installCrashReporter(release);
    const response: RouterResponse = {
      response: (body) => ({ code: (code) => callback({ URL: url, code, response: body }) }),
    };
    // The promise can be ignored because the handler reports a provider's failure as a response
    // with code 500. An invalid URL throws before that, directly to the caller.
    void router.handler(toRouterRequest(url), response);
  };
}

function toRouterRequest(url: string): RouterRequest {
  const { protocol, searchParams } = new URL(url);
  // Cuts off the colon: 'https:' becomes 'https'.
  const scheme = protocol.slice(0, -1);
  // A web address travels whole as one parameter, in Base64 and then percent-encoded; `atom`
  // undoes this in reverse order. For other schemes the query string becomes the parameters, and
  // the last of repeated names wins.
  return scheme.includes('http')
    ? {
        params: { provider: ATOM_FEED.provider },
        query: { type: ATOM_FEED.type, url: encodeURIComponent(encodeBase64(url)) },
      }
    : { params: { provider: scheme }, query: Object.fromEntries(searchParams) };
}
