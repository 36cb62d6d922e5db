const NO_BUTTON = ['button', 'checkbox', 'radio', 'reset', 'submit'].map((type) => `:not([type=${type}])`);
const TEXT_FIELDS = `input${NO_BUTTON.join('')}, textarea, select, [contenteditable]`;

/** Keys with which a field is edited stay its own. */
const EDITING_KEYS: readonly string[] = ['ArrowLeft', 'ArrowRight', 'Backspace'];

/** Whether the key belongs to a field, of the app's page or of one within it. */
export const isTyping = ({ target }: Event): boolean =>
  (target as Partial<Element> | null)?.matches?.(TEXT_FIELDS) ?? false;

export const isEditing = (event: KeyboardEvent): boolean =>
  isTyping(event) && EDITING_KEYS.includes(event.key);
