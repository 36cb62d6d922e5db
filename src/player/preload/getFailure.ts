interface RequestFailure {
  readonly code?: unknown;
  readonly message?: string;
  readonly response?: {
    readonly status?: number;
    readonly data?: { readonly statusCode?: unknown; readonly message?: string };
  };
}

/** The code and message to show. The service's own are preferred, because the HTTP client's say little. */
export function getFailure(error: unknown): { code: unknown; message: string } {
  const { code, message = '', response } = (error ?? {}) as RequestFailure;
  const answer = response?.data;
  return { code: answer?.statusCode ?? response?.status ?? code ?? '', message: answer?.message || message };
}
