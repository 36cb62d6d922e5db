import type { PipesFeed } from '../../core/types/feed';

/** The feed's first entry, when it is a link, names the page; else the layout does. Only web addresses are shown. */
export function getPageAddress(
  feed: PipesFeed | null | undefined,
  configured: string | null | undefined,
): string | undefined {
  const first = feed?.entry?.[0];
  const address = first?.type?.value === 'link' ? first.link?.href : configured;
  return address && /^https?:\/\//i.test(address) ? address : undefined;
}
