/*
 * Renders the nav items at the right of the bar, with the component chosen by the item's type. The
 * type 'button' stands for DefaultButton, and other types are looked up as plugin identifiers
 * among the plugins in the store. An item without a usable plugin logs a warning and renders
 * nothing, while its neighbours still show.
 */
import { type ComponentType, useMemo } from 'react';
import { View } from 'react-native';
import { findPluginByIdentifier } from '../../../core/plugins/lookup';
import { useStoreState } from '../../../core/store/bindings';
import type { NavItemRecord } from '../../../core/types/configuration';
import type { PluginRecord } from '../../../core/types/plugin';
import { pluginsLogger } from '../../../core/utils/logger';
import type { NavItemPluginProps } from '../../types';
import { DefaultButton } from './DefaultButton';
import { navBarLayout } from './navBarStyles';

/**
 * navItem is left out because the list supplies it; the other props are passed on to the buttons
 * unchanged.
 */
interface Props extends Omit<NavItemPluginProps, 'navItem'> {
  readonly nav_items: readonly NavItemRecord[];
}

const navBarLogger = pluginsLogger.addSubsystem('navBar');

export function NavBarRightButtons({ nav_items, ...buttonProps }: Props) {
  if (nav_items.length === 0) return null;
  return (
    <View style={navBarLayout.rightButtons}>
      {nav_items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two items can have the same id
        <NavItemButton key={index} navItem={item} {...buttonProps} />
      ))}
    </View>
  );
}

/** The button of an item. The item's type names the plugin that renders the button. */
function NavItemButton(props: NavItemPluginProps) {
  const { navItem } = props;
  const plugins = useStoreState((state) => state.plugins);
  // The memo keeps the lookup, and the warning it may log, from being repeated until the item or
  // the plugin list changes.
  const ButtonOfType = useMemo(() => findButton(navItem, plugins), [navItem, plugins]);
  return ButtonOfType ? <ButtonOfType {...props} /> : null;
}

function findButton(
  navItem: NavItemRecord,
  plugins: readonly PluginRecord[],
): ComponentType<NavItemPluginProps> | undefined {
  // Settled before the lookup, so this type works without an entry in the plugin list.
  if (navItem.type === 'button') return DefaultButton;

  const plugin = findPluginByIdentifier(navItem.type, plugins);
  if (!plugin?.module)
    navBarLogger.warning({ message: `could not find button for ${navItem.type}`, data: navItem });
  // A plugin found under the item's type has to provide a component that takes NavItemPluginProps.
  return plugin?.module as ComponentType<NavItemPluginProps> | undefined;
}
