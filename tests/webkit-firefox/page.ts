import { inject } from 'vitest';
import type { Browser } from './browsers';

/** Opens the app in a new browser. */
export async function openApp(openBrowser: () => Promise<Browser>, query: Record<string, string> = {}) {
  const { send, pressBack } = await openBrowser();
  await send('Navigate', { url: `${inject('address')}?${new URLSearchParams(query)}` });

  const find = (text: string) =>
    send('FindElement', { using: 'xpath', value: `//*[text()=${JSON.stringify(text)}]` });
  return {
    pressBack,
    find,
    run: <Result>(inPage: () => Result) =>
      send('ExecuteScript', { script: `return (${inPage})()`, args: [] }) as Promise<Awaited<Result>>,
    press: async (text: string) => {
      const [id] = Object.values((await find(text)) as object);
      await send('ElementClick', { id });
    },
  };
}
