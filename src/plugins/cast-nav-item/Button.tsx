import { StyleSheet } from 'react-native';
import { ActionButton } from '../../cells/engine/elements/ActionButton';
import type { NavItemStyles } from './manifest';

interface ButtonProps {
  readonly identifier: string;
  readonly customStyles: NavItemStyles;
}

/** The action button requires an entry, but casting from the nav bar concerns none. */
const NO_ENTRY = {};

export const Button = ({ identifier, customStyles }: ButtonProps) => (
  <ActionButton
    item={NO_ENTRY}
    testID="nav-cast"
    accessibilityLabel="Cast"
    action={{ identifier }}
    flavour={customStyles.action_button_flavour}
    style={layout.button}
  />
);

const layout = StyleSheet.create({ button: { paddingHorizontal: 5 } });
