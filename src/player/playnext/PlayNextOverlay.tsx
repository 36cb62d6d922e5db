/*
 * Loads the feed of the next item, publishes its first entry to the navigation state and then
 * shows the countdown card for the device. The outer component handles loading and publishing, and
 * mounts the inner one only when both are done. The countdown hook lives in the inner component,
 * so its life starts with that mount. When loading ends without an item, the overlay dismisses
 * itself.
 */
import { useEffect, useEffectEvent } from 'react';
import { useNavigation, useNavigationValue } from '../../core/navigation/useNavigation';
import type { PipesEntry } from '../../core/types/feed';
import { utilsLogger } from '../../core/utils/logger';
import { isTV } from '../../core/utils/platform';
import { useFeedLoader } from '../../feeds/useFeedLoader';
import { PlayerLayer } from '../core/PlayerLayer';
import type { PlayNextOverlayProps } from '../core/usePlayNext';
import { MobilePlayNextLayout } from './mobile/MobilePlayNextLayout';
import { getImage, getItem } from './nextItem';
import { TvPlayNextCard } from './tv/TvPlayNextCard';
import { useConfiguration } from './useConfiguration';
import { useOverlayDuration } from './useOverlayDuration';

const logger = utilsLogger.addSubsystem('PlayNextOverlay');

/** Offers the next item and plays it when the countdown ends. Without a next item, the film continues. */
export function PlayNextOverlay(props: PlayNextOverlayProps) {
  const feedUrl = props.playableItem.extensions?.play_next_feed_url as string | undefined;
  const { data, loading } = useFeedLoader({ feedUrl });
  const item = getItem(data);
  // An empty feed and a load that ended without data look the same here: loading is over and there
  // is no entry.
  const hasNothing = !loading && !item;
  const { setPlayNextItem } = useNavigation();
  const isPublished = useNavigationValue(({ videoModalState }) => videoModalState.playNextItem !== null);

  // As an effect event it reads the current feedUrl and onDismiss, so neither has to be a
  // dependency of the effect below, and a new callback from the parent does not report the problem
  // again.
  const giveUp = useEffectEvent(() => {
    logger.warning({ message: 'There is nothing to play next', data: { feedUrl } });
    props.onDismiss();
  });
  useEffect(() => {
    if (hasNothing) giveUp();
  }, [hasNothing]);
  useEffect(() => {
    if (item) setPlayNextItem(item);
  }, [item, setPlayNextItem]);

  // The countdown starts after the item is published: a countdown of zero seconds ends at once, and then
  // `onDismiss` plays the published item.
  return item && isPublished ? <PlayNextOverlayView {...props} item={item} /> : null;
}

/**
 * The countdown hook cannot be called conditionally, which is why this is a component of its own.
 */
function PlayNextOverlayView({ item, ...props }: PlayNextOverlayProps & { readonly item: PipesEntry }) {
  const { onDismiss, onClose, closeButtonAsset, minimizeButtonAsset } = props;
  const { configurationFields: configuration, localizations } = useConfiguration();
  const { remaining, total, percent } = useOverlayDuration(onDismiss);

  // The props that both layouts share. With 12 seconds left and no translation, the message reads
  // "Up next in 12".
  const next = {
    configuration,
    title: item.title,
    summary: item.summary,
    image: getImage(configuration.image_thumbnail_key)(item),
    countdownMessage: `${localizations.countdown_message ?? 'Up next in'} ${remaining}`,
    onDismiss,
  };
  return (
    <PlayerLayer>
      {isTV() ? (
        <TvPlayNextCard {...next} />
      ) : (
        <MobilePlayNextLayout
          {...next}
          onClose={onClose}
          totalDuration={total}
          percentsOfComplete={percent}
          closeButtonAsset={closeButtonAsset}
          minimizeButtonAsset={minimizeButtonAsset}
        />
      )}
    </PlayerLayer>
  );
}
