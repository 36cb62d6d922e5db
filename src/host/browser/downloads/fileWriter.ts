/** TypeScript knows only the functions of pages, and this one exists only in workers. */
type WorkerFile = FileSystemFileHandle & {
  createSyncAccessHandle(): Promise<{
    write(bytes: Uint8Array, options: { at: number }): number;
    close(): void;
  }>;
};

export interface Piece {
  /** The names of the file's folders, then its own. */
  readonly path: readonly string[];
  readonly bytes: Uint8Array;
  readonly at: number;
}

/** Writes a piece of a file, and answers with the error if there is one. */
globalThis.onmessage = async ({ data, ports }: MessageEvent<Piece>) => {
  ports[0]?.postMessage(await write(data).catch(String));
};

async function write({ path, bytes, at }: Piece): Promise<void> {
  let folder = await navigator.storage.getDirectory();
  for (const name of path.slice(0, -1)) folder = await folder.getDirectoryHandle(name);
  const handle = (await folder.getFileHandle(path.at(-1) as string)) as WorkerFile;
  const file = await handle.createSyncAccessHandle();
  try {
    // when the storage is full, browsers return a smaller number, or a huge one that stands for an error
    if (file.write(bytes, { at }) !== bytes.length) throw new Error('the storage is full');
  } finally {
    file.close();
  }
}
