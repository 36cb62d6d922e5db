import { memoize } from 'es-toolkit';
import { whenDrawn } from '../../../core/late/whenDrawn';
import type { DrawingProps } from './DownloadProgress';

const DownloadProgress = whenDrawn(async () => (await import('./DownloadProgress')).DownloadProgress);

/** The progress drawing of one entry. It is the same one each time: another would begin at nothing again. */
export const createDownloadAsset = memoize((entryId: string) => (props: DrawingProps) => (
  <DownloadProgress {...props} entryId={entryId} />
));
