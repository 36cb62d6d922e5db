import { md5 } from 'js-md5';

/** Names the folder of films and, in front of a path, the files that the worker answers from it. */
const ROOT = 'offline-films';

/** Ids come from outside, and may hold anything. */
const folderName = (id: string) => md5(id);

export const filmAddress = (id: string, file: string): string => `/${ROOT}/${folderName(id)}/${file}`;

export async function openFolder(id: string): Promise<FileSystemDirectoryHandle> {
  return (await openRoot()).getDirectoryHandle(folderName(id), { create: true });
}

export async function deleteFolder(id: string): Promise<void> {
  try {
    await (await openRoot()).removeEntry(folderName(id), { recursive: true });
  } catch (error) {
    if ((error as Error).name !== 'NotFoundError') throw error;
  }
}

/** The file is there once all of it has been written. */
export async function writeFile(
  folder: FileSystemDirectoryHandle,
  name: string,
  content: ReadableStream<Uint8Array<ArrayBuffer>>,
  signal: AbortSignal,
): Promise<void> {
  const file = await folder.getFileHandle(name, { create: true });
  await content.pipeTo(await file.createWritable(), { signal });
}

const openRoot = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle(ROOT, { create: true });
