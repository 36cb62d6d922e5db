/** Chromium and Firefox name the script in their error. One that came and then threw is not named so. */
const LOST_SCRIPT = /dynamically imported module: (\S+)/;

/** In milliseconds. A script that the server lacks for good must not keep the app starting. */
const LEAST_AGE_OF_RELOADED_PAGE = 30_000;

/**
 * Older browsers, as all televisions have, never ask again for a script that failed once: what it shows stays away until
 * the page is loaded anew. That is done once the app asks for such a script again, and the network is there for it.
 */
export function reloadForLostScripts(): void {
  const lost = new Set<string>();
  let isChecking = false;

  addEventListener('vite:preloadError', async ({ payload }) => {
    const script = LOST_SCRIPT.exec(payload.message)?.[1];
    if (!script) return;
    if (!lost.has(script)) return void lost.add(script);
    // the check's own import is told of here as well
    if (isChecking) return;

    isChecking = true;
    if ((await isRefused(script)) && !isFilmPlaying() && !isJustReloaded()) location.reload();
    else isChecking = false;
  });
}

/** The server has it, and still it does not load. */
async function isRefused(script: string): Promise<boolean> {
  const answer = await fetch(script, { cache: 'no-store' }).catch(() => undefined);
  if (!answer?.ok) return false;
  return import(/* @vite-ignore */ script).then(
    () => false,
    () => true,
  );
}

const isFilmPlaying = () =>
  [...document.querySelectorAll('video')].some(({ paused, currentTime }) => !paused && currentTime > 0);

function isJustReloaded(): boolean {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return visit?.type === 'reload' && performance.now() < LEAST_AGE_OF_RELOADED_PAGE;
}
