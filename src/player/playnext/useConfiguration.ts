import { usePluginConfiguration } from '../../core/theme/useConfiguration';
import { toNumber } from '../../core/utils/numbers';
import { IDENTIFIER, manifest } from './manifest';

const COUNTDOWN = 15;

export type OverlayConfiguration = Readonly<Record<string, unknown>>;

export function useConfiguration() {
  const { configurationFields, localizations } = usePluginConfiguration(IDENTIFIER, manifest);
  return { configurationFields: configurationFields as OverlayConfiguration, localizations };
}

/** Seconds from the card's appearance to the next item. */
export const useTotalDuration = (): number =>
  toNumber(useConfiguration().configurationFields.overlay_duration) ?? COUNTDOWN;
