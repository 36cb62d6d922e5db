import { inject } from 'vitest';
import type { Browser } from './browsers';

/** Opens the app in a new browser. */
export async function openApp(openBrowser: () => Promise<Browser>, query: Record<string, string> = {}) {
  const { send, pressBack } = await openBrowser();
  await send('Navigate', { url: `${inject('address')}?${new URLSearchParams(query)}` });

  /** Waits for an element with exactly this text. Only functions for `run` can use the element. */
  const find = (text: string) =>
    send('FindElement', { using: 'xpath', value: `//*[text()="${text}"]` }) as Promise<HTMLElement>;
  return {
    find,
    /** Presses an element as a person does, after it has appeared. */
    press: async (text: string) => {
      const [id] = Object.values(await find(text));
      await send('ElementClick', { id });
    },
    pressBack,
    /** Runs a function in the page. */
    run: <Args extends unknown[], Result>(inPage: (...args: Args) => Result, ...args: Args) =>
      send('ExecuteScript', { script: `return (${inPage})(...arguments)`, args }) as Promise<Awaited<Result>>,
  };
}
