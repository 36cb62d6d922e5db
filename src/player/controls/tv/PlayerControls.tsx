/*
 * Joins the visibility timer, the transport panel and the language menu into one set of controls.
 * VisibilityHandler passes down whether the controls are shown and a function that restarts its
 * hide timer. Panel and menu exclude each other: while isChoosingLanguage is true the menu stays
 * mounted, even if visible turns false, until it calls onClose.
 */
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
import { useHandleNativeRemoteEvents } from './transport/useHandleNativeRemoteEvents';
import { VisibilityHandler } from './VisibilityHandler';

/** The controls on televisions: a panel that any key shows for a few seconds, and the language menu. */
export function PlayerControls({ playerContent, configuration }: PlayerControlsProps) {
  const { setDisplayState } = useContext(DisplayStateContext);
  // The lazy initial state parses the configuration once per mount, so a later configuration
  // change does not alter the styles.
  const [look] = useState(() => parsedStyles(configuration));
  const [isChoosingLanguage, setChoosingLanguage] = useState(false);
  const languageData = useLanguageData();
  const live = usePlayerManager(() => isLive(playerContent));
  useHandleNativeRemoteEvents(live);

  // A key press shows the panel again without touching the display state, so the state may still
  // be PLAYER when this runs.
  const chooseLanguage = () => {
    // the language menu closes itself in the display state PLAYER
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

/** Reports whether the controls are visible, so that other texts over the film are hidden meanwhile. */
function HudReport({ isShown }: { isShown: boolean }) {
  // This is a component of its own because the value is known only inside the render function
  // above, where hooks must not be called. The effect's cleanup resets the flag when the player
  // closes with the controls open.
  const { setIsHudShown } = useContext(DisplayStateContext);
  useEffect(() => {
    setIsHudShown(isShown);
    return () => setIsHudShown(false);
  }, [isShown, setIsHudShown]);
  return null;
}
