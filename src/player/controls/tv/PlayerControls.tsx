import { useContext, useEffect, useState } from 'react';
import { DISPLAY_STATES, DisplayStateContext } from '../../../core/contexts/DisplayStateContext';
import { isLive } from '../../core/isLive';
import type { PlayerControlsProps } from '../../core/types';
import { usePlayerManager } from '../../core/usePlayerManager';
import { AndroidClippingHack } from './AndroidClippingHack';
import { LanguageOverlay } from './language/LanguageOverlay';
import { useLanguageData } from './language/useLanguageData';
import { parsedStyles } from './look/parsedStyles';
import { TransportPanel } from './transport/TransportPanel';
import { VisibilityHandler } from './VisibilityHandler';

/** A television's controls: a panel that any key brings for a while, and the choice of tracks. */
export function PlayerControls({ playerContent, configuration }: PlayerControlsProps) {
  const { setDisplayState } = useContext(DisplayStateContext);
  const [look] = useState(() => parsedStyles(configuration));
  const [isChoosingLanguage, setChoosingLanguage] = useState(false);
  const languageData = useLanguageData();
  const live = usePlayerManager(() => isLive(playerContent));

  const chooseLanguage = () => {
    // the chooser closes while only the film is to be seen
    setDisplayState(DISPLAY_STATES.HUD);
    setChoosingLanguage(true);
  };

  return (
    <VisibilityHandler>
      {(visible, keepAlive) => (
        <>
          <HudReport isShown={visible || isChoosingLanguage} />
          {!visible && <AndroidClippingHack />}
          {visible && !isChoosingLanguage ? (
            <TransportPanel
              isLive={live}
              content={playerContent}
              styles={look}
              languageData={configuration.disable_captions ? undefined : languageData}
              onChooseLanguage={chooseLanguage}
            />
          ) : null}
          {isChoosingLanguage ? (
            <LanguageOverlay
              styles={look}
              languageData={languageData}
              keepAlive={keepAlive}
              onClose={() => setChoosingLanguage(false)}
            />
          ) : null}
        </>
      )}
    </VisibilityHandler>
  );
}

/** Whatever else is written over the film gives way to the controls. */
function HudReport({ isShown }: { isShown: boolean }) {
  const { setIsHudShown } = useContext(DisplayStateContext);
  useEffect(() => {
    setIsHudShown(isShown);
    return () => setIsHudShown(false);
  }, [isShown, setIsHudShown]);
  return null;
}
