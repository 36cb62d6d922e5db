import { memoize } from 'es-toolkit';
import { whenDrawn } from '../../../core/late/whenDrawn';
import type { DrawingProps } from './DownloadProgress';

const DownloadProgress = whenDrawn(async () => (await import('./DownloadProgress')).DownloadProgress);

/** Returns the same component every time for an entry, because a new component would start at 0 again. */
export const createDownloadAsset = memoize((entryId: string) => (props: DrawingProps) => (
  <DownloadProgress {...props} entryId={entryId} />
));
