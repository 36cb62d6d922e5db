/*
 * Draws the cast button that comes with the plugin module named by the nav item's configuration.
 * The plugin is looked up in the store's plugin list, and its cast state decides whether anything
 * is drawn. Once the button is laid out, the plugin is asked for its introductory overlay, if it
 * has one.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { findPluginByIdentifier } from '../../core/plugins/lookup';
import { usePickFromState } from '../../core/store/bindings';
import { pluginsLogger } from '../../core/utils/logger';
import { type LegacyCastPluginModule, NO_DEVICES, useCastState } from '../../player/core/legacyCastPlugin';
import type { NavItemStyles } from './manifest';

interface ButtonLegacyProps {
  readonly identifier: string;
  readonly customStyles: NavItemStyles;
  readonly localizations: Readonly<Record<string, string>>;
}

const castNavButtonLogger = pluginsLogger.addSubsystem('castNavButtonLogger');

const INTRODUCTION = 'Touch to cast videos to your device';

/** The button of the older cast plugin. It is shown while a cast device is available. */
export function ButtonLegacy({ identifier, customStyles, localizations }: ButtonLegacyProps) {
  const { plugins } = usePickFromState('plugins');
  const plugin = findPluginByIdentifier(identifier, plugins)?.module as LegacyCastPluginModule | undefined;
  const state = useCastState(plugin);
  // A state that is not set yet hides the button just as NO_DEVICES does.
  const isShown = !!state && state !== NO_DEVICES;

  // Without a dependency list this runs after every render, so the warning is repeated on each
  // render that hides the button. A missing plugin is not logged.
  useEffect(() => {
    if (plugin && !isShown) {
      castNavButtonLogger.warning({ message: 'Chromecast skipped button render', data: state });
    }
  });

  if (!plugin || !isShown) return null;
  return (
    <View style={layout.button}>
      <plugin.Component
        origin="Navbar"
        tintColor={customStyles.icon_color || '#FFFFFFFF'}
        onLayout={() =>
          plugin.showIntroductoryOverlay?.({
            introductoryOverlayText: localizations.introductory_overlay_text || INTRODUCTION,
          })
        }
      />
    </View>
  );
}

const layout = StyleSheet.create({ button: { flex: 1, width: 48, height: 48 } });
