import { useContext, useEffect, useState } from 'react';
import { ViewportEventContext } from './ViewportEvents';

/** Returns the height of the visible part of the list around the component, once it is known. */
export function useListHeight(): number | undefined {
  const events = useContext(ViewportEventContext);
  const [height, setHeight] = useState(events?.lastEvent?.height);

  useEffect(() => {
    const follow = (event: { height: number }) => setHeight(event.height);
    events?.addListener(follow);
    return () => events?.removeListener(follow);
  }, [events]);
  return height;
}
