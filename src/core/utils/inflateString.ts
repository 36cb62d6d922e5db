import { getAt } from './getAt';

const PLACEHOLDER = /\{\{([^{}]*)\}\}/g;

/** Replaces each "{{path}}" in the text by the value at that path of the data, or by nothing. */
export function inflateString({ string, data }: { string: string | undefined; data: unknown }): string {
  return (string ?? '').replace(PLACEHOLDER, (_, path: string) => String(valueAt(data, path) ?? ''));
}

/** Whether the data has a value for every placeholder in the text. 0, false and "" are values. */
export function isEnoughDataToInflateString(data: unknown, text: string): boolean {
  return [...text.matchAll(PLACEHOLDER)].every(([, path = '']) => {
    const value = valueAt(data, path);
    return value !== undefined && value !== null;
  });
}

const valueAt = (data: unknown, path: string): unknown => getAt(data, path.trim().split('.'));
