import { fieldsGroup } from './fieldsGroup';
import { tvActionButtonLabel } from './fontKeys';
import { type Defaults, generateFieldsFromDefaultsWithoutPrefixedLabel, keyOf } from './generateFields';
import { TV_ACTION_BUTTON_FIELDS, tvActionButtonContainerFields } from './rows';
import type { ManifestField, ManifestFieldGroup } from './types';

/** These keys come from the label of the button row, which is the same in every cell. */
const BUTTONS_ENABLED = 'styles/tv_buttons_container_buttons_enabled';
const INDEPENDENT_STYLES = 'styles/tv_buttons_container_independent_styles';

interface Element {
  readonly label: string;
  readonly description: string;
  readonly defaults: Defaults;
}

interface ActionButton extends Element {
  readonly label1Defaults?: Defaults | null;
  readonly label2Defaults?: Defaults | null;
  readonly isFirstButton: boolean;
}

export function tvActionButtonsContainer({ label, description, defaults }: Element): ManifestFieldGroup {
  const rows = tvActionButtonContainerFields(defaults.position as readonly string[]);
  const enabled = keyOf(label, 'buttons enabled');
  const fields = generateFieldsFromDefaultsWithoutPrefixedLabel(label, defaults, rows).map((field) =>
    field.key.endsWith('_buttons_enabled') ? field : shownWhen(field, `styles/${enabled}`),
  );
  return fieldsGroup(label, description, fields);
}

/**
 * A button with an icon and up to two texts. Every button looks like the first, unless "independent styles"
 * is on: only then are the style fields of the other buttons shown.
 */
export function tvActionButton({
  label,
  description,
  defaults,
  label1Defaults,
  label2Defaults,
  isFirstButton,
}: ActionButton): ManifestFieldGroup {
  const enabled = `styles/${keyOf(label, 'button enabled')}`;
  const button = generateFieldsFromDefaultsWithoutPrefixedLabel(label, defaults, TV_ACTION_BUTTON_FIELDS).map(
    (field, index) => shownWhen(field, index === 0 ? BUTTONS_ENABLED : enabled),
  );
  const texts = [label1Defaults, label2Defaults].flatMap((textDefaults, index) =>
    textFields(`${label} Label ${index + 1}`, textDefaults, enabled),
  );

  const fields = [...button.map((field) => assetField(label, field)), ...texts]
    .map((field, index) => (isFirstButton || index < 2 ? field : shownWhen(field, INDEPENDENT_STYLES)))
    .map((field) =>
      (field.conditional_fields?.length ?? 0) > 1 ? { ...field, rules: 'all_conditions' } : field,
    );
  return fieldsGroup(label, description, fields);
}

const textFields = (label: string, defaults: Defaults | null | undefined, buttonEnabled: string) =>
  tvActionButtonLabel(label, defaults).map((field, index) =>
    shownWhen(field, index === 0 ? buttonEnabled : `styles/${keyOf(label, 'toggle')}`),
  );

/** The style fields of an icon are shown while the icon's own switch is on. No other switch matters. */
const assetField = (label: string, field: ManifestField): ManifestField =>
  field.key.includes('_asset_') && !field.key.endsWith('_asset_enabled')
    ? shownWhen({ ...field, conditional_fields: [] }, `styles/${keyOf(label, 'asset enabled')}`)
    : field;

const shownWhen = (field: ManifestField, key: string): ManifestField => ({
  ...field,
  conditional_fields: [...(field.conditional_fields ?? []), { key, condition_value: true }],
});
