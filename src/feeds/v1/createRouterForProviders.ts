import type { PipesNativeBridge, PipesProvider, RequestParameters } from './types';

export interface RouterRequest {
  readonly params: { readonly provider: string };
  readonly query: RequestParameters;
}
export interface RouterResponse {
  response(body: unknown): { code(status: number): void };
}

/**
 * Requests for plain web addresses go to a provider named "tessaline". It does not exist, so the general
 * provider loads them.
 */
const ALIASES: Readonly<Record<string, string>> = { tessaline: 'general-provider' };

export function createRouterForProviders(providers: readonly PipesProvider[], bridge: PipesNativeBridge) {
  return {
    async handler({ params, query }: RouterRequest, response: RouterResponse): Promise<void> {
      let answered = false;
      /** Uses only the provider's first response, because a provider may send more than one. */
      const answer = (code: number) => (body: unknown) => {
        if (answered) return;
        answered = true;
        response.response(body).code(code);
      };

      const find = (name: string | undefined) => providers.find((provider) => provider.name === name);
      const provider = find(params.provider) ?? find(ALIASES[params.provider]);
      if (!provider) {
        answer(404)(new Error(`no data source provider serves "${params.provider}"`));
        return;
      }

      const throwError = answer(500);
      try {
        const load = await provider.handler({ ...bridge, sendResponse: answer(200), throwError });
        await load(query);
      } catch (error) {
        throwError(error);
      }
    },
  };
}
