import type { ContentTypes, Rivers } from '../store/types';

/** The content types whose screen exists, each with the type of that screen. */
export function mapContentTypesToRivers({
  rivers,
  contentTypes,
}: {
  rivers: Rivers;
  contentTypes: ContentTypes | null;
}): ContentTypes {
  const mapped = Object.entries(contentTypes ?? {}).flatMap(([type, contentType]) => {
    const river = Object.hasOwn(rivers, contentType.screen_id) ? rivers[contentType.screen_id] : undefined;
    const screenType = river?.plugin_type ?? river?.type;
    return screenType ? [[type, { ...contentType, screenType }] as const] : [];
  });
  return Object.fromEntries(mapped);
}
