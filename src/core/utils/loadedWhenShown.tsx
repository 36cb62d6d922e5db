import { type ComponentType, lazy, Suspense, useState } from 'react';

const RETRY_AFTER = 2000;

/**
 * A component whose code arrives when it is first drawn, or earlier by `preload`: then it is drawn at once, without the
 * pause that React makes before it shows what came late. A lost network delays it.
 */
export function loadedWhenShown<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const remember = (component: ComponentType<Props>) => {
    loaded = component;
    return component;
  };
  const Late = lazy(async () => ({ default: remember(await untilLoaded(load)) }));

  const WhenShown: ComponentType<Props> = (props) => {
    // what a view was first drawn with stays, so that it keeps its state
    const [Ready] = useState(() => loaded);
    if (Ready) return <Ready {...props} />;
    return (
      <Suspense fallback={null}>
        <Late {...props} />
      </Suspense>
    );
  };
  return Object.assign(WhenShown, { preload: () => void load().then(remember, () => undefined) });
}

async function untilLoaded<T>(load: () => Promise<T>): Promise<T> {
  try {
    return await load();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
    return untilLoaded(load);
  }
}
