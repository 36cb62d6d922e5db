import { getAt } from './getAt';

const PLACEHOLDER = /\{\{([^{}]*)\}\}/g;

/** The text with each "{{path}}" replaced by the value at that path of the data; nothing stands for a missing one. */
export function inflateString({ string, data }: { string: string | undefined; data: unknown }): string {
  return (string ?? '').replace(PLACEHOLDER, (_, path: string) => String(valueAt(data, path) ?? ''));
}

/** Whether every placeholder of the text has a value: 0, false and the empty text are values. */
export function isEnoughDataToInflateString(data: unknown, text: string): boolean {
  return [...text.matchAll(PLACEHOLDER)].every(([, path = '']) => {
    const value = valueAt(data, path);
    return value !== undefined && value !== null;
  });
}

const valueAt = (data: unknown, path: string): unknown => getAt(data, path.trim().split('.'));
