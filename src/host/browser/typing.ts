const TEXT_FIELDS = 'input, textarea, [contenteditable]';

/** Whether the key belongs to a text field. */
export const isTyping = ({ target }: Event): boolean =>
  target instanceof HTMLElement && target.matches(TEXT_FIELDS);
