import type { ContextValues } from '../../../../feeds/client/getContext';

/** Adds the endpoint's parameters to the address. They replace parameters with the same name. */
export function withParams(uri: string, params: ContextValues | undefined): string {
  const entries = Object.entries(params ?? {});
  if (entries.length === 0) return uri;
  const address = new URL(uri);
  for (const [name, value] of entries) address.searchParams.set(name, String(value));
  return address.href;
}

/** Removes the endpoint's parameters before the address is shown or reported: they may contain a token. */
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
