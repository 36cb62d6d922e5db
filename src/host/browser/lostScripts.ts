/** Chromium and Firefox name the script in their error. One that came and then threw is not named so. */
const LOST_SCRIPT = /dynamically imported module: (\S+)/;

/** In the session's storage, this and a script's address tell that the page was loaded anew for the script. */
const RELOADED_FOR = 'reloadedFor:';

/**
 * Older browsers, as all televisions have, never ask again for a script that failed once, and a new deployment may have
 * removed it: what it shows stays away until the page is loaded anew. That is done once the app asks for such a script
 * again, and only once for each, unless the app cannot start without it.
 */
export function reloadForLostScripts(): void {
  const lost = new Set<string>();
  let isChecking = false;

  addEventListener('vite:preloadError', async ({ payload }) => {
    const script = LOST_SCRIPT.exec(payload.message)?.[1];
    if (!script) return;
    if (!lost.has(script)) return void lost.add(script);
    // the check's own import is told of here as well
    if (isChecking || (wasReloadedFor(script) && !isStarting())) return;

    isChecking = true;
    if ((await isRefused(script)) && !isFilmPlaying()) {
      notes()?.setItem(RELOADED_FOR + script, '');
      location.reload();
    } else isChecking = false;
  });
}

/** Once a script has loaded, the page may be loaded anew for it another time. */
export async function forgetReloads(): Promise<void> {
  const noted = Object.keys(notes() ?? {}).filter((key) => key.startsWith(RELOADED_FOR));
  const forget = async (key: string) => {
    if (await loads(key.slice(RELOADED_FOR.length))) notes()?.removeItem(key);
  };
  await Promise.all(noted.map(forget));
}

/** The server answers, and still the script does not load. */
async function isRefused(script: string): Promise<boolean> {
  const answer = await fetch(script, { cache: 'no-store' }).catch(() => undefined);
  if (!answer?.ok && answer?.status !== 404) return false;
  return !(await loads(script));
}

const loads = (script: string) =>
  import(/* @vite-ignore */ script).then(
    () => true,
    () => false,
  );

/** Also true where nothing can be noted: the page would be loaded over and over. */
const wasReloadedFor = (script: string) => notes()?.getItem(RELOADED_FOR + script) !== null;

/** None in a browser that refuses to store anything. */
function notes(): Storage | undefined {
  try {
    return sessionStorage;
  } catch {
    return undefined;
  }
}

/** No screen is there yet: the page shows the start's own spinner, or nothing. */
const isStarting = () => !document.querySelector('#root [data-testid]:not([data-testid="splash-loader"])');

const isFilmPlaying = () =>
  [...document.querySelectorAll('video')].some(({ paused, currentTime }) => !paused && currentTime > 0);
