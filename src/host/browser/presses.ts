import { isLeftover, isLeftoverKey } from '../secondPress';

/** Drops the second press of a double press if the first press has already changed the content. */
export function guardPresses(): void {
  const hearClick = (event: MouseEvent) => {
    const isFromKey = event.detail === 0;
    if (!isFromKey && isLeftover(event.timeStamp, event.clientX, event.clientY)) stop(event);
  };
  const hearKey = (event: KeyboardEvent) => {
    if (isLeftoverKey(event.key, event.timeStamp)) stop(event);
  };
  globalThis.addEventListener('click', hearClick, { capture: true });
  globalThis.addEventListener('keydown', hearKey, { capture: true });
}

function stop(event: Event): void {
  event.stopImmediatePropagation();
  event.preventDefault();
}
