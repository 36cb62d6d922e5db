import { type ComponentType, type Ref, type RefObject, useMemo, useState } from 'react';
import { FocusableGroup } from '../../core/focus/Focusable';
import type { FocusNode } from '../../core/focus/focusNode';
import { getNavigationProps, resolveNavigationPlugin } from '../../core/navigation/navigations';
import { useNavigation } from '../../core/navigation/useNavigation';
import { isMenuVisible } from '../../core/navigation/visibility';
import { useStoreState } from '../../core/store/bindings';
import type { TelevisionMenuProps } from '../../menus/types';

interface Props {
  readonly ref: Ref<FocusNode>;
  /** The focus group of the screens below the menu. */
  readonly screens: RefObject<FocusNode | null>;
}

/** A television's layout may still name these menus for phones, but they are not shown. */
const PHONE_MENUS = ['lumeno_side_menu', 'lumeno-bottom-tabs'];

/** Shows the menu that the layout configures for the active river, if there is one. */
export function TelevisionMenu({ ref, screens }: Props) {
  const navigator = useNavigation();
  const plugins = useStoreState((state) => state.plugins);
  const [isFocused, setFocused] = useState(false);
  const parentFocus = useMemo(() => ({ nextFocusDown: screens }), [screens]);

  const { activeRiver, currentRoute, screenData } = navigator;
  const plugin = resolveNavigationPlugin({
    category: 'menu',
    navigations: activeRiver?.navigations,
    plugins,
  });
  const navigationProps = getNavigationProps({ navigator, category: 'menu' }) ?? undefined;
  const Menu = plugin?.module as ComponentType<TelevisionMenuProps> | undefined;
  if (!Menu || PHONE_MENUS.includes(plugin?.identifier ?? '')) return null;

  return (
    <FocusableGroup
      ref={ref}
      nextFocusDown={screens}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
    >
      <Menu
        isVisible={isMenuVisible(currentRoute, screenData)}
        focused={isFocused}
        parentFocus={parentFocus}
        navigationProps={navigationProps}
        styles={navigationProps?.styles}
      />
    </FocusableGroup>
  );
}
