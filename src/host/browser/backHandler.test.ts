import { expect, test } from 'vitest';
import { host } from '../host';

const pressEscape = () =>
  document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));

test('the most recent listener is asked first, and a true answer ends the search', () => {
  const asked: string[] = [];
  const listen = (name: string, answer: boolean) =>
    host.backHandler.addListener(() => {
      asked.push(name);
      return answer;
    });

  const releases = [listen('app', true), listen('screen', true), listen('drawer', false)];
  pressEscape();
  expect(asked).toEqual(['drawer', 'screen']);

  releases[1]?.();
  pressEscape();
  expect(asked.slice(2)).toEqual(['drawer', 'app']);
  releases[0]?.();
  releases[2]?.();
});
