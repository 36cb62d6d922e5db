/*
 * Handles one link from mount to finish. Invalid parameters end it at once with a warning.
 * Otherwise `open` resolves the entry and screen and chooses what to navigate to, while a failure
 * on the way is logged and becomes `null`, which navigates without data. The entry is selected for
 * its route only once that route is known.
 */
import { useEffect } from 'react';
import { deepLinkingLogger, handlePresentNavigation } from '../../../core/navigation/deepLinks';
import { isPlayerRiver } from '../../../core/navigation/routes';
import { useNavigationSource } from '../../../core/navigation/useNavigation';
import { appStore } from '../../../core/store/appStore';
import { useSelectEntry } from '../../../feeds/contexts/VettoPipesEntryContext';
import type { URLSchemeCommand } from '../types';
import { queryIsValid, withInitialPlayerState } from './linkEntry';
import { resolveQueryData } from './resolveQueryData';

const typeWarningMessage = (url: string) =>
  `Cannot resolve ${url} - missing type, screen_id or feed_locator param`;
const noResolvedEntryError = (url: string) =>
  `Cannot resolve entry for ${url} - please check the provided parameters`;
const noTargetScreenError = (url: string) =>
  `Cannot find target screen for ${url} - please check the provided parameters`;
const resolveError = (url: string) =>
  `An error ocurred while resolving ${url} - please check the logs for more info. Redirecting to home screen`;

/** The command `open` shows a screen, or an entry that comes from a feed or from the link's parameters. */
export function useOpenSchemeHandler({ query, url, onFinish }: URLSchemeCommand): void {
  const { get: getNavigator } = useNavigationSource();
  const selectEntry = useSelectEntry();

  // Each problem is thrown, so that `goHome` logs it and the link still finishes.
  const open = async () => {
    // The state is read when the link is opened instead of being subscribed to, so later store
    // changes do not affect this link.
    const { rivers, contentTypes } = appStore.getState();
    const { targetScreen, entry } = await resolveQueryData({ query, rivers, contentTypes });
    if (!entry) throw new Error(noResolvedEntryError(url));
    if (!targetScreen) throw new Error(noTargetScreenError(url));

    const opened = withInitialPlayerState(query, entry);
    // True for `screen_id=a`, and also for a link with none of the three parameters. False for
    // `type=video` alone, where the entry itself is the navigation data.
    const namesScreen = query.screen_id || !(query.type || query.feed_locator);
    if (!namesScreen) return { data: opened, entry: opened };
    if (!isPlayerRiver(targetScreen)) return { data: targetScreen, entry: opened };
    // A player needs something to play, and an entry made up from a link with neither an id nor a
    // feed does not count.
    if (!query.id && !query.feed_locator) throw new Error(noResolvedEntryError(url));
    // The player is opened through the entry, whose `screen_type` is overwritten so that it leads
    // to this player whatever the entry said before.
    return { data: { ...opened, screen_type: targetScreen.id }, entry: opened };
  };

  // Returning `null` instead of throwing again lets the chain in the effect go on to `onFinish`.
  const goHome = ({ message, stack }: Error): null => {
    const data = { url, query, error: message, stack };
    deepLinkingLogger.warning({ message: resolveError(url), data });
    return null;
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each link
  useEffect(() => {
    if (!queryIsValid(query)) {
      deepLinkingLogger.warning({ message: typeWarningMessage(url), data: { query, url } });
      onFinish();
      return;
    }
    // `catch` must come before `then`: this way a failed link also reaches `onFinish`, with
    // `found` being `null`, so no data is passed and no entry is selected.
    void open()
      .catch(goHome)
      .then((found) =>
        onFinish((done) => {
          handlePresentNavigation({
            data: found?.data,
            getNavigator,
            pushScreen: true,
            onRouteKnown: (route) => found && selectEntry(found.entry, route),
          });
          done();
        }),
      );
  }, []);
}
