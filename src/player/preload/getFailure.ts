interface RequestFailure {
  readonly code?: unknown;
  readonly message?: string;
  readonly response?: {
    readonly status?: number;
    readonly data?: { readonly statusCode?: unknown; readonly message?: string };
  };
}

/** What a child's parent is told. The service's own words come first: the client's code says little. */
export function getFailure(error: unknown): { code: unknown; message: string } {
  const { code, message = '', response } = (error ?? {}) as RequestFailure;
  const answer = response?.data;
  return { code: answer?.statusCode ?? response?.status ?? code ?? '', message: answer?.message || message };
}
