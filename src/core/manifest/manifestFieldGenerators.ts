/*
 * Gathers the shared generators in one object and adds the two television groups that need
 * defaults of their own. Both go through `generateFieldsFromDefaults`, where the rows decide which
 * fields exist and the defaults supply their values, and `fieldsGroup` then wraps the result.
 */
import { fieldsGroup, remapConditionalFieldsForPluginGallery } from './fieldsGroup';
import { buttonKey, fontKey, fontKeyTV, spacingKey } from './fontKeys';
import { type Defaults, generateFieldsFromDefaults } from './generateFields';
import { groupOf, mobileCellLabel } from './mobileCellLabel';
import {
  ABSOLUTE_POSITION_FIELDS,
  TV_CELL_BADGE_FIELDS,
  TV_CELL_LABEL_FIELDS,
  TV_MENU_LABEL_FIELDS,
} from './rows';
import { tvActionButton, tvActionButtonsContainer } from './tvActionButtons';
import type { ManifestFieldGroup } from './types';

/**
 * Three names for each number, nine in all, such as `customBadge2Focused`.
 */
const CUSTOM_BADGES = [1, 2, 3].flatMap((number) => [
  `contentTypeCustomBadge${number}`,
  `customBadge${number}`,
  `customBadge${number}Focused`,
]);
const TYPE_BADGES = ['static', 'program', 'feed', 'link', 'article', 'channel', 'video'].flatMap((type) => [
  `${type}Badge`,
  `${type}BadgeFocused`,
]);

/**
 * A name counts only if a row's suffix in camel case equals it. The empty strings matter: a badge
 * with an undefined value would get no field.
 */
const TV_BADGE_DEFAULTS: Defaults = {
  enable: true,
  ...Object.fromEntries([...TYPE_BADGES, ...CUSTOM_BADGES].map((name) => [name, ''])),
  position: 'center',
  width: 60,
  height: 60,
  marginTop: 0,
  marginRight: 0,
  marginBottom: 0,
  marginLeft: 0,
};

/** Functions that make the fields which many plugins share, from a label and initial values. */
export const manifestFieldGenerators = {
  fieldsGroup,
  remapConditionalFieldsForPluginGallery,
  fontKey,
  fontKeyTV,
  spacingKey,
  buttonKey,
  absolutePositionElement: groupOf(ABSOLUTE_POSITION_FIELDS),
  tvMenuLabel: groupOf(TV_MENU_LABEL_FIELDS),
  mobileCellLabel,
  tvCellLabel,
  tvBadges,
  tvActionButtonsContainer,
  tvActionButton,
};

function tvCellLabel({
  label,
  description,
  defaults,
  groupFolded,
}: {
  label: string;
  description: string;
  defaults: Defaults;
  groupFolded?: boolean;
}): ManifestFieldGroup {
  // `customDataKey` stands after the spread, so it replaces the caller's value and is there even
  // if the caller gave none.
  const fields = generateFieldsFromDefaults(label, { ...defaults, customDataKey: '' }, TV_CELL_LABEL_FIELDS);
  return fieldsGroup(label, description, fields, groupFolded);
}

function tvBadges(): ManifestFieldGroup {
  // The keys begin with `content_badge`, independently of the title "Badges" that is shown.
  const fields = generateFieldsFromDefaults('content_badge', TV_BADGE_DEFAULTS, TV_CELL_BADGE_FIELDS);
  return fieldsGroup('Badges', '', fields, false);
}
