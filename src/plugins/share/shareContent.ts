import type { PipesEntry } from '../../core/types/feed';
import { inflateString } from '../../core/utils/inflateString';
import { reportedPlatform } from '../../core/utils/platform';

/** An entry's message and address for the share sheet. The entry's own message replaces `template`. */
export function shareContent(entry: PipesEntry, template: string | undefined) {
  const { share_message, share_url } = (entry.extensions ?? {}) as Readonly<
    Record<string, string | undefined>
  >;
  const text = inflateString({ string: share_message || template, data: entry });
  const url = share_url || (entry.link as { href?: string } | undefined)?.href;
  // Android shares only the message, so the message includes the address
  if (reportedPlatform === 'android') return { title: text, message: [text, url].filter(Boolean).join(' ') };
  return { message: text, url };
}
