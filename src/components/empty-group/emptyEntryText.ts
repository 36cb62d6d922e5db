import { texts } from './manifest';

type Texts = Readonly<Record<string, string | undefined>>;

/** Returns the component's own text, or the text for all empty groups if the own text was never changed. */
export function emptyEntryText(key: (typeof texts)[number]['key'], own: Texts, shared: Texts) {
  const initial = texts.find((text) => text.key === key)?.initial_value;
  return own[key] === initial ? shared[key] : own[key];
}
