/*
 * Lays out a player and, for a modal that is not docked, the details beside or below it. The props
 * are first reduced to a few flags; getPlayerArea turns these into a container style and the
 * player's own size, and that size is handed to `children`, which draws the player. Televisions
 * get the plain frame, while phones and tablets get the same content inside a safe area with a
 * status bar.
 */
import type { ReactNode } from 'react';
import {
  StatusBar,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { useTheme } from '../../core/theme/ThemeManager';
import type { PipesEntry } from '../../core/types/feed';
import type { Size } from '../../core/utils/deviceShape';
import { useIsTablet } from '../../core/utils/dimensions';
import { isTV } from '../../core/utils/platform';
import { PlayerDetails } from './PlayerDetails';
import { getPlayerArea } from './playerArea';
import type { PlayerConfiguration } from './types';

interface PlayerWrapperProps {
  readonly entry: PipesEntry;
  readonly style: Size;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly inline?: boolean;
  readonly docked?: boolean;
  readonly isModal?: boolean;
  readonly fullscreen?: boolean;
  readonly isTabletPortrait?: boolean;
  readonly configuration: PlayerConfiguration;
  readonly children: (playerDimensions: Size) => ReactNode;
}

/** The frame around a player: sets its size, and shows the entry's details next to an inline player. */
export function PlayerWrapper(props: PlayerWrapperProps) {
  const { entry, style, containerStyle, configuration, children } = props;
  const { inline = false, docked = false, isModal = false, fullscreen = false } = props;
  const onTablet = useIsTablet();
  const isInlineModal = inline && isModal;
  // On a tablet, leaving out `isTabletPortrait` counts as landscape, so a caller must pass it to
  // get the column layout.
  const isTabletLandscape = !isTV() && onTablet && !props.isTabletPortrait;
  const backgroundColor = configuration.modal_background_color as string | undefined;

  const { container, player } = getPlayerArea({
    style,
    isInlineModal,
    docked,
    isTabletLandscape,
    sidebarWidth: configuration.tablet_landscape_sidebar_width,
  });
  // `style` is spread last, so whatever it sets wins over the direction and background given here.
  const frame: ViewStyle = {
    flexDirection: isTabletLandscape ? 'row' : 'column',
    backgroundColor: onTablet
      ? (configuration.tablet_landscape_player_container_background_color as string)
      : 'transparent',
    ...style,
  };
  // Leaving inline mode only hides PlayerDetails, but docking unmounts it, so its state is lost
  // then.
  const content = (
    <>
      <View
        testID={`${entry.id}-player-container`}
        style={[styles.container, isInlineModal && styles.atStart, container, containerStyle]}
      >
        {children(player)}
      </View>
      {isModal && !docked && (
        <PlayerDetails
          isShown={inline}
          backgroundColor={backgroundColor}
          isTabletLandscape={isTabletLandscape}
        />
      )}
    </>
  );

  if (isTV()) return <View style={frame}>{content}</View>;
  // The status bar is hidden only for a modal that is not inline, or that is full screen on a
  // landscape tablet. An inline modal on a phone keeps it, even with `fullscreen` set.
  return (
    <SafeAreaView edges={getEdges({ onTablet, docked, isInlineModal })} style={frame}>
      {!docked && (
        <PlayerStatusBar
          configuration={configuration}
          hidden={isModal && (!inline || (isTabletLandscape && fullscreen))}
        />
      )}
      {content}
    </SafeAreaView>
  );
}

function PlayerStatusBar({ configuration, hidden }: { configuration: PlayerConfiguration; hidden: boolean }) {
  const theme = useTheme();
  return (
    <StatusBar
      animated
      showHideTransition="fade"
      hidden={hidden}
      barStyle={(configuration.status_bar_content_style ?? theme.status_theme) as StatusBarStyle}
      backgroundColor={(configuration.modal_background_color ?? theme.status_background_color) as string}
    />
  );
}

/**
 * The edges where the player stays inside the safe area. A full-screen player uses the whole screen: its
 * controls keep away from the edges themselves.
 */
function getEdges(options: { onTablet: boolean; docked: boolean; isInlineModal: boolean }): Edge[] {
  const { onTablet, docked, isInlineModal } = options;
  // This check comes first, so a docked player that is not an inline modal gets no edges either.
  if (!isInlineModal) return [];
  if (docked) return onTablet ? ['left', 'right'] : ['bottom'];
  return ['top'];
}

/**
 * The high zIndex keeps the player above PlayerDetails, whose negative top margin pulls it up
 * under the player in the column layout.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', zIndex: 200 },
  atStart: { alignItems: 'flex-start', justifyContent: 'flex-start' },
});
