/*
 * Finds the legacy cast plugin among the loaded plugins, follows its cast state and wraps the
 * plugin's own component in a button-sized touch area.
 */
import { useEffect } from 'react';
import { TouchableOpacity } from 'react-native';
import { findPluginByIdentifier } from '../../../../core/plugins/lookup';
import { usePickFromState } from '../../../../core/store/bindings';
import {
  LEGACY_CAST_PLUGIN,
  type LegacyCastPluginModule,
  NO_DEVICES,
  useCastState,
} from '../../../core/legacyCastPlugin';
import { type ButtonSize, buttonSizes, buttonStyle } from './sizes';

const CAST_WARNING_MSG = 'Skipped render of chromecast button in player';
const NO_PLUGIN_MSG = 'Could not find plugin for transport button';

/**
 * The older cast plugin's button, for layouts that include it. It appears only while a cast device is
 * available. @public
 */
export function CastButton({ size }: { size: ButtonSize }) {
  const { plugins } = usePickFromState('plugins');
  const plugin = findPluginByIdentifier(LEGACY_CAST_PLUGIN, plugins)?.module as
    | LegacyCastPluginModule
    | undefined;
  // Hooks must run in the same order on each render, so this one is called even without a plugin,
  // and the early return comes after the effect.
  const state = useCastState(plugin);
  // A state that is not set yet counts as unavailable.
  const isAvailable = !!state && state !== NO_DEVICES;

  // The effect logs when one of its dependencies changes, not on each render.
  useEffect(() => {
    if (!isAvailable) console.warn(CAST_WARNING_MSG, { reason: state });
    else if (!plugin) console.warn(NO_PLUGIN_MSG, { reason: plugin });
  }, [isAvailable, plugin, state]);

  if (!plugin || !isAvailable) return null;
  return (
    <TouchableOpacity style={[buttonStyle, buttonSizes[size]]}>
      <plugin.Component origin="Player" tintColor="#FFFFFFFF" />
    </TouchableOpacity>
  );
}
