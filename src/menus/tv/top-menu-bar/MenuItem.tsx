/*
 * Draws one entry of the menu as a label. The title is the localized label, or else the item's own
 * title, and an item counts as selected when its target equals the selected one.
 */
import type { NavItemRecord, Section } from '../../../core/types/configuration';
import { useLocalizedStrings } from '../../../core/utils/localization';
import { MenuLabel } from './MenuLabel';

interface Props {
  readonly item: NavItemRecord;
  readonly selected: string | undefined;
  readonly styles: Section;
  readonly focused: boolean;
}

export function MenuItem({ item, selected, styles, focused }: Props) {
  const { localized_label } = useLocalizedStrings({ localizations: item.localizations });
  return (
    <MenuLabel
      styles={styles}
      title={localized_label || item.title || ''}
      isFocused={focused}
      isSelected={item.data?.target === selected}
    />
  );
}
