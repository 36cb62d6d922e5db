import type { ContentTypeEntry, LayoutDocument } from '../core/types/configuration';
import { screenId } from './ids';

const opens = (screen: string): ContentTypeEntry => ({ screen_id: screenId(screen) });

/** The screen that opens for each type of entry. It is the same on every device. */
export const contentTypes: LayoutDocument['content_types'] = {
  video: opens('Player'),
  audio: opens('Player'),
  channel: opens('Player'),
  guarded_video: opens('Guarded player'),
  series: opens('Show'),
};
