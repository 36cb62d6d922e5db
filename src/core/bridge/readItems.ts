import type { HostStorage } from '../../host/contract';
import { parseJsonIfNeeded } from '../utils/json';

/** Reads all items of a namespace as the texts that the host stores. */
export async function readItems(storage: HostStorage, namespace: string): Promise<Record<string, string>> {
  const read = storage.getAllItems ?? storage.getNamespace;
  const items = parseJsonIfNeeded(await read?.call(storage, namespace));
  return { ...(items as Record<string, string> | null | undefined) };
}
