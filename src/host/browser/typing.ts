const NO_BUTTON = ['button', 'checkbox', 'radio', 'reset', 'submit'].map((type) => `:not([type=${type}])`);
const TEXT_FIELDS = `input${NO_BUTTON.join('')}, textarea, select, [contenteditable]`;

/** Keys that edit the text of a field, and must not move the focus out of the field. */
const EDITING_KEYS: readonly string[] = ['ArrowLeft', 'ArrowRight', 'Backspace'];

/** Whether the event comes from a text field, in the app or in a framed page. */
export const isTyping = ({ target }: Event): boolean =>
  (target as Partial<Element> | null)?.matches?.(TEXT_FIELDS) ?? false;

export const isEditing = (event: KeyboardEvent): boolean =>
  isTyping(event) && EDITING_KEYS.includes(event.key);
