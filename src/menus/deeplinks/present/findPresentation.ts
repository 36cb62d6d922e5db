import { isInternalUrl } from '../../../core/navigation/deepLinks';
import { findRiver, isPlayerRiver } from '../../../core/navigation/routes';
import type { Rivers } from '../../../core/store/types';
import type { RiverRecord } from '../../../core/types/configuration';
import type { PipesEntry, PipesFeed } from '../../../core/types/feed';
import { isOpenable } from '../../../host/guardedLinking';

type Query = Readonly<Record<string, string>>;

interface Situation {
  readonly query: Query;
  readonly url: string;
  readonly rivers: Rivers;
  /** The loading state of the feed that the link names. */
  readonly feed:
    | { readonly data?: PipesFeed | null; readonly error?: unknown; readonly loading?: boolean }
    | undefined;
}

type Presentation =
  | {
      readonly kind: 'present';
      readonly data: object | null;
      readonly push: boolean;
      /** The entry from the link's feed. Its values can become parts of its screen's feed addresses. */
      readonly entry?: PipesEntry | null;
    }
  | { readonly kind: 'switchLayout'; readonly layoutId: string }
  | { readonly kind: 'wait' }
  /** The link names nothing that can be shown. */
  | { readonly kind: 'nothing' };

/** Decides what a link shows. The result can change while the link's feed is loading. */
export function findPresentation({ query, url, rivers, feed }: Situation): Presentation {
  const { link_url, content_type, rivers_configuration_id, data_source, entry_id, screen_id } = query;
  const push = Boolean(link_url || isInternalUrl(url));
  const river = findRiver({ screen_id, rivers });
  const present = (data: object | null) => ({ kind: 'present', data, push }) as const;
  /** Presents data that is no film. If the link names a player's screen, the home screen opens instead. */
  const presentWithoutFilm = (data: object | null) => present(river && isPlayerRiver(river) ? null : data);

  if (link_url) {
    const entry = linkEntry(query, river);
    return content_type ? present(entry) : presentWithoutFilm(entry);
  }
  if (rivers_configuration_id) return { kind: 'switchLayout', layoutId: rivers_configuration_id };
  if (feed?.data) {
    if (!entry_id) return presentWithoutFilm({ content: { src: data_source }, screen_type: screen_id });
    const entry = feedEntry(query, feed.data);
    return { ...(entry ? present(entry) : presentWithoutFilm(river)), entry };
  }
  // the first letter of this message is Cyrillic, and must stay so because logs are searched for the message
  if (screen_id && !river) throw new Error('сan not proceed this URL');
  if (data_source && (feed?.loading || !feed?.error)) return { kind: 'wait' };
  return river ? presentWithoutFilm(river) : { kind: 'nothing' };
}

function linkEntry({ link_url = '', content_type, show_nav_bar }: Query, river: RiverRecord | null) {
  const href = decodeURIComponent(link_url);
  if (!isOpenable(href)) throw new Error('this address cannot be opened');

  return {
    id: 'url_scheme_entry',
    type: { value: content_type || 'link' },
    link: { type: 'text/html', href },
    extensions: { showNavBar: show_nav_bar === 'true' },
    ...(river && { screen_type: river.id }),
  };
}

function feedEntry({ entry_id, resumeTime }: Query, feed: PipesFeed) {
  const entry = feed.entry?.find(({ id }) => id === entry_id);
  if (!entry) return null;
  return resumeTime ? { ...entry, extensions: { ...entry.extensions, resumeTime } } : entry;
}
