import { expect, test } from 'vitest';
import { openApp, showScreen } from './page';

test('dragging a mouse selects no titles, but selects the text in a field', async () => {
  const page = await openApp({ kind: 'television' });
  const selected = () => page.evaluate(() => getSelection()?.toString());
  await page.getByText('Your friends').hover({ position: { x: 2, y: 10 } });
  await page.mouse.down();
  await page.getByText('The Sleepy Star').first().hover();
  await page.mouse.up();
  expect(await selected()).toBe('');

  await showScreen(page, 'Search');
  const field = page.getByTestId('search_text_area');
  await field.fill('moon');
  await field.dblclick();
  expect(await selected()).toBe('moon');
});
