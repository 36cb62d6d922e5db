/**
 * The browsers' errors for a script that did not load. Safari's error does not name the script. Errors within a
 * loaded script have other messages.
 */
const LOST_SCRIPT = /dynamically imported module: (\S+)|^Importing a module script failed/;

/** The start of keys in `sessionStorage`. The rest names the cause of a reload, such as a script's address. */
const RELOADED_FOR = 'reloadedFor:';

/**
 * Reloads the page when the app needs a script a second time after it failed to load. Older browsers, such as
 * those of all televisions, never request such a script again, and a new deployment may have removed it. The
 * page reloads only once for each script, unless the app cannot start without the script.
 */
export function reloadForLostScripts(): void {
  const lost = new Set<string>();
  let isChecking = false;

  addEventListener('error', ({ target }) => target instanceof HTMLLinkElement && forgetFailure(target), true);

  addEventListener('vite:preloadError', async ({ payload }) => {
    const [message, script] = LOST_SCRIPT.exec(payload.message) ?? [];
    if (!message) return;
    // not an address, so `forgetReloads` keeps the note: no version reloads twice
    const cause = script ?? `an update of ${startScripts()}`;
    if (!lost.has(cause)) return void lost.add(cause);
    // the import in `isRefused` also causes this event
    if (isChecking || (wasReloadedFor(cause) && !isStarting())) return;

    isChecking = true;
    if ((await (script ? isRefused(script) : isUpdated())) && !isFilmPlaying()) {
      notes()?.setItem(RELOADED_FOR + cause, '');
      location.reload();
    } else isChecking = false;
  });
}

/** Allows another reload for each script that can be loaded again. */
export async function forgetReloads(): Promise<void> {
  const noted = Object.keys(notes() ?? {}).filter((key) => key.startsWith(RELOADED_FOR));
  const forget = async (key: string) => {
    if (await loads(key.slice(RELOADED_FOR.length))) notes()?.removeItem(key);
  };
  await Promise.all(noted.map(forget));
}

/**
 * After a `<link>` has failed to preload a script, Safari never requests that script again for an import, not
 * even after a reload. Any other request for it ends this.
 */
const forgetFailure = ({ href }: HTMLLinkElement) => void fetch(href).catch(() => undefined);

/** Whether the server now has another version of the app. */
async function isUpdated(): Promise<boolean> {
  const page = await fetch(location.href, { cache: 'no-store' })
    .then((answer) => (answer.ok ? answer.text() : undefined))
    .catch(() => undefined);
  return page !== undefined && !startScripts().every((script) => page.includes(script));
}

const startScripts = () =>
  [...document.scripts].filter(({ src }) => src).map(({ src }) => new URL(src).pathname);

/** Whether the server responds, but the script still does not load. */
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

/** Also true in browsers that cannot store the reload: the page would otherwise reload again and again. */
const wasReloadedFor = (cause: string) => notes()?.getItem(RELOADED_FOR + cause) !== null;

/** Undefined in browsers that refuse to store anything. */
function notes(): Storage | undefined {
  try {
    return sessionStorage;
  } catch {
    return undefined;
  }
}

/** True until the first screen appears: the page is still empty, or shows only the spinner of the start. */
const isStarting = () => !document.querySelector('#root [data-testid]:not([data-testid="splash-loader"])');

const isFilmPlaying = () =>
  [...document.querySelectorAll('video')].some(({ paused, currentTime }) => !paused && currentTime > 0);
