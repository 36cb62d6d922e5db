const WORKER = '/offlineAssetsWorker.js';
const LONGEST_WAIT = 2000;

/** Resolves once the service worker answers the page's requests. Rejects after a forced reload. */
export async function answeringWorker(): Promise<void> {
  const { serviceWorker } = navigator;
  await serviceWorker.register(WORKER);
  if (serviceWorker.controller) return;
  await new Promise<unknown>((resolve, reject) => {
    serviceWorker.addEventListener('controllerchange', resolve, { once: true });
    setTimeout(reject, LONGEST_WAIT, new Error('what is stored cannot be read in this page'));
  });
}
