import type { ContextValues } from '../../../../feeds/client/getContext';

/** The address with the endpoint's parameters, which win over its own. */
export function withParams(uri: string, params: ContextValues | undefined): string {
  const entries = Object.entries(params ?? {});
  if (entries.length === 0) return uri;
  const address = new URL(uri);
  for (const [name, value] of entries) address.searchParams.set(name, String(value));
  return address.href;
}

/** The address as others may know it: a parameter of the endpoint's may be a token. */
export function withoutParams(uri: string, params: ContextValues | undefined): string {
  if (!uri.includes('?')) return uri;
  const address = new URL(uri);
  const added = Object.entries(params ?? {}).filter(
    ([name, value]) => address.searchParams.get(name) === String(value),
  );
  if (added.length === 0) return uri;
  for (const [name] of added) address.searchParams.delete(name);
  return address.href;
}
