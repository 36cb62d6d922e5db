import type { PipesFeed } from '../../core/types/feed';

/**
 * Returns the address of the feed's first entry if that is a link, and else the configured address. Only
 * addresses that begin with http or https are allowed.
 */
export function getPageAddress(
  feed: PipesFeed | null | undefined,
  configured: string | null | undefined,
): string | undefined {
  const first = feed?.entry?.[0];
  const address = first?.type?.value === 'link' ? first.link?.href : configured;
  return address && /^https?:\/\//i.test(address) ? address : undefined;
}
