import type { Piece } from './fileWriter';
import FileWriter from './fileWriter?worker&inline';

/** Safari has this function, but it is not part of any standard. */
type MovableFile = FileSystemFileHandle & {
  move(folder: FileSystemDirectoryHandle, name: string): Promise<void>;
};

let writer: Worker | undefined;

/**
 * Writes a file in browsers that do so only in workers: Safari before version 26. The file gets its name when
 * its whole content has arrived. `path` contains the names of the folder and of those around it.
 */
export async function writeInWorker(
  folder: FileSystemDirectoryHandle,
  path: readonly string[],
  name: string,
  content: ReadableStream<Uint8Array<ArrayBuffer>>,
  signal: AbortSignal,
): Promise<void> {
  const file = (await folder.getFileHandle(`${name}.part`, { create: true })) as MovableFile;
  let at = 0;
  const write = async (bytes: Uint8Array) => {
    await writePiece({ path: [...path, file.name], bytes, at });
    at += bytes.length;
  };
  await content.pipeTo(new WritableStream({ write }), { signal });
  await file.move(folder, name);
}

const writePiece = (piece: Piece) =>
  new Promise<void>((resolve, reject) => {
    writer ??= new FileWriter();
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = ({ data: error }) => (error ? reject(new Error(error)) : resolve());
    writer.postMessage(piece, [port2]);
  });
