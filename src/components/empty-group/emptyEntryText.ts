import { texts } from './manifest';

type Texts = Readonly<Record<string, string | undefined>>;

/** The component's own text. One that was left as it comes gives way to the text for all empty groups. */
export function emptyEntryText(key: (typeof texts)[number]['key'], own: Texts, shared: Texts) {
  const initial = texts.find((text) => text.key === key)?.initial_value;
  return own[key] === initial ? shared[key] : own[key];
}
