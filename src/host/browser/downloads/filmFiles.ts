import { md5 } from 'js-md5';

/** The folder of the stored films. Paths that start with its name are answered by the service worker. */
const ROOT = 'offline-films';

/** A hash, because ids come from feeds and may contain characters that a file name cannot. */
const folderName = (id: string) => md5(id);

export const filmAddress = (id: string, file: string): string => `/${ROOT}/${folderName(id)}/${file}`;

export const isStored = (address: string): boolean => address.startsWith(`/${ROOT}/`);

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

/** The file stays empty or absent until its whole content has arrived. */
export async function writeFile(
  folder: FileSystemDirectoryHandle,
  name: string,
  content: ReadableStream<Uint8Array<ArrayBuffer>>,
  signal: AbortSignal,
): Promise<void> {
  if (!('createWritable' in FileSystemFileHandle.prototype)) {
    const { writeInWorker } = await import('./writeInWorker');
    return writeInWorker(folder, [ROOT, folder.name], name, content, signal);
  }
  const file = await folder.getFileHandle(name, { create: true });
  await content.pipeTo(await file.createWritable(), { signal });
}

const openRoot = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle(ROOT, { create: true });
