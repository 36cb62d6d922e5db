import { useEffect } from 'react';
import { FailureBoundary } from '../../core/layout/FailureBoundary';
import { deepLinkingLogger } from '../../core/navigation/deepLinks';
import type { Navigator } from '../../core/navigation/types';
import { useNavigationSource } from '../../core/navigation/useNavigation';
import { playerManager } from '../../player/core/playerManager';
import type { LinkEnd } from './types';
import { useUrlSchemeHandler } from './useUrlSchemeHandler';

interface Props extends LinkEnd {
  readonly url: string;
}

/** Runs the command of a deep link. */
export function URLSchemeHandler(props: Props) {
  const { url, onFinish } = props;
  usePausedFilm();

  const fail = (error: Error) =>
    onFinish((done) => {
      deepLinkingLogger.warning(`unable to resolve ${url}: ${error.message}`);
      done();
    });

  return (
    <FailureBoundary onFailure={fail}>
      <Command {...props} />
    </FailureBoundary>
  );
}

function Command(props: Props) {
  useUrlSchemeHandler(props);
  return null;
}

/**
 * Pauses the film while a link is handled, because a curtain covers the app. A film that starts during this
 * time is paused too. The film continues afterwards if the link has not opened another screen.
 */
function usePausedFilm(): void {
  const { get: getNavigator } = useNavigationSource();

  useEffect(() => {
    const place = placeOf(getNavigator());
    let isPausedHere = pauseIfPlaying();
    const stop = playerManager.subscribe(() => {
      isPausedHere = pauseIfPlaying() || isPausedHere;
    });
    return () => {
      stop();
      if (isPausedHere && placeOf(getNavigator()) === place) playerManager.play();
    };
  }, [getNavigator]);
}

function pauseIfPlaying(): boolean {
  const isPlaying = playerManager.getState()?.paused === false;
  if (isPlaying) playerManager.pause();
  return isPlaying;
}

const placeOf = ({ screenKey, videoModalState }: Navigator) => `${screenKey} ${videoModalState.visible}`;
