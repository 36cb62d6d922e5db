/*
 * Dispatches a language change to a newly created store and checks the reduced state as well as
 * the copy that the next start reads.
 */
import { expect, test } from 'vitest';
import { createVettoStore } from '../../app/createVettoStore';
import { localStorage } from '../bridge/storage';
import { setAppLanguage } from './appData';

test('a plugin can choose the language, also for the next start', async () => {
  const store = createVettoStore();
  await store.dispatch(setAppLanguage('he') as never);
  expect(store.getState().appData.languageCode).toBe('he');
  expect(await localStorage.getItem('languageCode')).toBe('he');
});
