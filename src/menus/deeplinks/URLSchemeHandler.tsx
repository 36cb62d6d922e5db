import { useEffect } from 'react';
import { FailureBorder } from '../../core/layout/FailureBorder';
import { deepLinkingLogger } from '../../core/navigation/deepLinks';
import type { Navigator } from '../../core/navigation/types';
import { useNavigationSource } from '../../core/navigation/useNavigation';
import { playerManager } from '../../player/core/playerManager';
import type { LinkEnd } from './types';
import { useUrlSchemeHandler } from './useUrlSchemeHandler';

interface Props extends LinkEnd {
  readonly url: string;
}

/** Runs the link's command. */
export function URLSchemeHandler(props: Props) {
  const { url, onFinish } = props;
  useRestingFilm();

  const fail = (error: Error) =>
    onFinish((done) => {
      deepLinkingLogger.warning(`unable to resolve ${url}: ${error.message}`);
      done();
    });

  return (
    <FailureBorder onFailure={fail}>
      <Command {...props} />
    </FailureBorder>
  );
}

function Command(props: Props) {
  useUrlSchemeHandler(props);
  return null;
}

/** A film that nobody sees rests, also one that only begins. It goes on where the link has opened nothing. */
function useRestingFilm(): void {
  const { get: getNavigator } = useNavigationSource();

  useEffect(() => {
    const place = placeOf(getNavigator());
    let rests = restIfPlaying();
    const stop = playerManager.subscribe(() => {
      rests = restIfPlaying() || rests;
    });
    return () => {
      stop();
      if (rests && placeOf(getNavigator()) === place) playerManager.play();
    };
  }, [getNavigator]);
}

function restIfPlaying(): boolean {
  const isPlaying = playerManager.getState()?.paused === false;
  if (isPlaying) playerManager.pause();
  return isPlaying;
}

const placeOf = ({ screenKey, videoModalState }: Navigator) => `${screenKey} ${videoModalState.visible}`;
