import { randomUUID } from 'node:crypto';

interface BlobRecord {
  readonly blobId: string;
  readonly offset: number;
  readonly size: number;
}

export type Blobs = ReturnType<typeof createBlobs>;

/** Stores response bodies on the native side. The app gets a record of a body, and can request its text. */
export function createBlobs() {
  const contents = new Map<string, Buffer>();

  return {
    modules: {
      BlobModule: {
        getConstants: () => ({ BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }),
        release: (id: string) => void contents.delete(id),
      },
      FileReaderModule: {
        readAsText: async ({ blobId }: BlobRecord) => contents.get(blobId)?.toString('utf8'),
      },
    },
    keep(content: Buffer): BlobRecord {
      const blobId = randomUUID();
      contents.set(blobId, content);
      return { blobId, offset: 0, size: content.length };
    },
  };
}
