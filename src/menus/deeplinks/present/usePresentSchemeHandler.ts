/*
 * Carries out a link in two stages. While rendering, `findPresentation` decides from the query,
 * the screens and the feed's state, and this is repeated as long as the answer is to wait. The
 * effect then acts on the first final decision, once, either by handing the link to `switchLayout`
 * or by finishing it with a navigation.
 */
import { useEffect, useRef } from 'react';
import { deepLinkingLogger, handlePresentNavigation } from '../../../core/navigation/deepLinks';
import { useNavigationSource } from '../../../core/navigation/useNavigation';
import { usePickFromState } from '../../../core/store/bindings';
import { useElapsed } from '../../../core/utils/useElapsed';
import { useSelectEntry } from '../../../feeds/contexts/VettoPipesEntryContext';
import { useFeedLoader } from '../../../feeds/useFeedLoader';
import type { URLSchemeCommand } from '../types';
import { findPresentation } from './findPresentation';
import { switchLayout } from './switchLayout';

/** A feed that takes longer than this many milliseconds counts as failed. */
const LONGEST_WAIT = 10_000;
/**
 * It has no `loading` field, because an error that is still loading would make the link wait on.
 */
const FAILED = { error: true };

/** The command `present` shows a web link, a screen or an entry, or switches the app to another layout. */
export function usePresentSchemeHandler(command: URLSchemeCommand): void {
  const { query, url, onFinish } = command;
  const { get: getNavigator } = useNavigationSource();
  const { rivers } = usePickFromState('rivers');
  const feedUrl = query.data_source;
  // biome-ignore lint/correctness/useHookAtTopLevel: a link's query never changes
  const loaded = feedUrl ? useFeedLoader({ feedUrl }) : undefined;
  const isLate = useElapsed(LONGEST_WAIT);
  // Only a feed without data is given up: one that arrived after 3 seconds is kept when the 10
  // seconds are over. A late feed leaves the link with its screen, if it names one.
  const feed = isLate && !loaded?.data ? FAILED : loaded;
  // A ref keeps its value between renders and, unlike state, causes no new render when it is set.
  const hasStarted = useRef(false);
  const selectEntry = useSelectEntry();

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each link
  useEffect(() => deepLinkingLogger.log({ message: `Handling present url ${url}`, data: { query } }), []);

  // An error for an unknown screen or a refused address is thrown during rendering, not in the
  // effect. Once the link has started, nothing is decided again.
  const presentation = hasStarted.current ? undefined : findPresentation({ query, url, rivers, feed });

  // Without a dependency list this runs after every render, so it notices when the feed turns a
  // waiting link into a final one.
  useEffect(() => {
    if (!presentation || presentation.kind === 'wait' || hasStarted.current) return;
    hasStarted.current = true;

    if (presentation.kind === 'switchLayout') {
      // `switchLayout` calls `onFinish` itself, so the code below must not run as well.
      void switchLayout({ ...presentation, ...command, getNavigator });
      return;
    }
    if (presentation.kind === 'nothing')
      deepLinkingLogger.warning({ message: `Found nothing to present for ${url}`, data: { query } });

    // A link that shows nothing still finishes and navigates, with `null` as its data.
    const { data, push, entry } =
      presentation.kind === 'present' ? presentation : { data: null, push: false, entry: null };
    onFinish((done) => {
      handlePresentNavigation({
        data,
        getNavigator,
        pushScreen: push,
        onRouteKnown: (route) => entry && selectEntry(entry, route),
      });
      done();
    });
  });
}
