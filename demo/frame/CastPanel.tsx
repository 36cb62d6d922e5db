/*
 * Passes the chosen number of televisions to the host and shows what the host reports back. It
 * keeps no state of its own, so the host decides what is visible.
 */
import { useEffect, useRef } from 'react';
import { CAST_STATE } from '../../src/host/castKit.types';
import type { PosedHost } from './usePosedDevice';

/**
 * Object keys come back as strings, which is why the choice is turned into a number again.
 */
const NEARBY = { 0: 'None', 1: 'One', 3: 'Several' };

/** Chooses how many televisions the app finds nearby, and shows the picture of the connected television. */
export function CastPanel({ host }: { host: PosedHost }) {
  const { cast } = host;

  return (
    <>
      <label className="switch">
        Televisions nearby
        <select
          data-testid="choose-televisions"
          value={host.televisions}
          onChange={({ target }) => host.chooseTelevisions(Number(target.value))}
        >
          {Object.entries(NEARBY).map(([count, name]) => (
            <option key={count} value={count}>
              {name}
            </option>
          ))}
        </select>
      </label>
      {cast?.television ? (
        <div className="cast">
          <Screen video={cast.screen} />
          <span data-testid="cast-state">
            {cast.state === CAST_STATE.CONNECTED ? 'Connected' : 'Connecting'}: {cast.television}
          </span>
          <button type="button" data-testid="lose-television" onClick={host.loseTelevision}>
            Lose it
          </button>
        </div>
      ) : null}
    </>
  );
}

/** Shows the video element that the posed television plays its films on. */
function Screen({ video }: { video: HTMLVideoElement }) {
  const place = useRef<HTMLDivElement>(null);
  // The video element already exists outside React, so it is moved into the page, not created.
  // React sees an empty div and leaves its content alone. A new element takes the place of the
  // last one.
  useEffect(() => place.current?.replaceChildren(video), [video]);
  return <div ref={place} />;
}
