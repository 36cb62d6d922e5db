/*
 * Draws one row of the menu, with an icon and a title inside a press area that is highlighted
 * while active. A configured picture takes the icon's place and keeps its own colours, whereas the
 * built-in icon is filled with the configured one.
 */
import { type ComponentType, useContext } from 'react';
import { StyleSheet, Text } from 'react-native';
import { PressArea } from '../../../../core/focus/PressArea';
import { platformSelect } from '../../../../core/utils/platform';
import type { IconProps } from '../../icons';
import { ConfigurationContext } from '../contexts';
import { highlight } from './BarButton';
import { CustomIcon } from './CustomIcon';
import { IconView } from './IconView';

interface Props {
  readonly title: string;
  readonly Icon: ComponentType<IconProps>;
  /** The address of a picture that replaces the icon. */
  readonly customIcon: string | null | undefined;
  readonly onPress: () => void;
}

/**
 * The test ID is built from the configured title, so it changes with the wording: the title
 * 'Reload' gives 'Reload-button'.
 */
export function MenuItem({ title, Icon, customIcon, onPress }: Props) {
  const { menu_item_icon_color, menu_item_text_color } = useContext(ConfigurationContext).styles;
  return (
    <PressArea
      testID={`${title}-button`}
      accessibilityLabel={title}
      onPress={onPress}
      style={(isActive) => [layout.row, highlight(isActive)]}
    >
      {() => (
        <>
          {customIcon ? (
            <CustomIcon width={40} height={40} source={customIcon} />
          ) : (
            <IconView Icon={Icon} fill={menu_item_icon_color} containerStyle={layout.icon} />
          )}
          <Text style={[layout.title, { color: menu_item_text_color }]}>{title}</Text>
        </>
      )}
    </PressArea>
  );
}

/**
 * The built-in icon takes 40 plus a margin of 4, so its title starts at 44 of the row's 200.
 */
const layout = StyleSheet.create({
  row: { width: 200, height: 40, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 40, height: 40, marginEnd: 4 },
  title: {
    fontSize: 14,
    lineHeight: 20,
    ...platformSelect({
      ios: { fontFamily: 'SFProText-Semibold', letterSpacing: -0.33 },
      default: { fontFamily: 'Roboto-Medium', letterSpacing: 0 },
    }),
  },
});
