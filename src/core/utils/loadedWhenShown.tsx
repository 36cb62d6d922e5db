import { type ComponentType, lazy, Suspense } from 'react';

const RETRY_AFTER = 2000;

/** A component whose code arrives when it is first drawn, or earlier by `preload`. A lost network delays it. */
export function loadedWhenShown<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Loaded = lazy(async () => ({ default: await untilLoaded(load) }));

  const WhenShown: ComponentType<Props> = (props) => (
    <Suspense fallback={null}>
      <Loaded {...props} />
    </Suspense>
  );
  return Object.assign(WhenShown, { preload: () => void load().catch(() => undefined) });
}

async function untilLoaded<T>(load: () => Promise<T>): Promise<T> {
  try {
    return await load();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
    return untilLoaded(load);
  }
}
