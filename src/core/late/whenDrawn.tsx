import { type ComponentType, useEffect, useState } from 'react';
import { preloadWithRest } from '../plugins/preload';
import { lateModule, type Preloading } from './lateModule';

const RETRY_AFTER = 2000;

/**
 * A component whose code is fetched when it is first rendered. Preloaded code is shown at once. Without a
 * network, fetching is repeated until it works. `Placeholder` is shown until the code arrives.
 */
export function whenDrawn<Props extends object>(
  fetchComponent: () => Promise<ComponentType<Props>>,
  Placeholder?: ComponentType,
): ComponentType<Props> & Preloading {
  const { current, load, preload } = lateModule(fetchComponent);
  preloadWithRest(preload);

  function WhenDrawn(props: Props) {
    const [Component, setComponent] = useState(current);

    useEffect(() => {
      if (Component) return undefined;
      let retry: ReturnType<typeof setTimeout> | undefined;
      let left = false;
      const show = () =>
        load().then(
          (arrived) => !left && setComponent(() => arrived),
          () => {
            if (!left) retry = setTimeout(show, RETRY_AFTER);
          },
        );
      void show();
      return () => {
        left = true;
        clearTimeout(retry);
      };
    }, [Component]);

    if (Component) return <Component {...props} />;
    return Placeholder ? <Placeholder /> : null;
  }
  return Object.assign(WhenDrawn, { preload });
}
