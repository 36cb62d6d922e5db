import type { PipesEntry } from '../../core/types/feed';
import { inflateString } from '../../core/utils/inflateString';
import { reportedPlatform } from '../../core/utils/platform';

/** What the system's sheet is given of an entry: its own message or the app's, and its address. */
export function shareContent(entry: PipesEntry, template: string | undefined) {
  const { share_message, share_url } = (entry.extensions ?? {}) as Readonly<
    Record<string, string | undefined>
  >;
  const text = inflateString({ string: share_message || template, data: entry });
  const url = share_url || (entry.link as { href?: string } | undefined)?.href;
  // Android shares nothing but the message
  if (reportedPlatform === 'android') return { title: text, message: [text, url].filter(Boolean).join(' ') };
  return { message: text, url };
}
