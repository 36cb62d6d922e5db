import { lateModule } from '../../core/late/lateModule';
import { usePluginConfiguration } from '../../core/theme/useConfiguration';
import { toNumber } from '../../core/utils/numbers';
import { IDENTIFIER } from './identifier';

const COUNTDOWN = 15;

/** Loaded together with the player, which reads these settings at every render. */
export const lateManifest = lateModule(async () => (await import('./manifest')).manifest);
const NOT_YET = {};

export type OverlayConfiguration = Readonly<Record<string, unknown>>;

export function useConfiguration() {
  const { configurationFields, localizations } = usePluginConfiguration(
    IDENTIFIER,
    lateManifest.current() ?? NOT_YET,
  );
  return { configurationFields: configurationFields as OverlayConfiguration, localizations };
}

/** The seconds between the appearance of the play-next card and the start of the next item. */
export const useTotalDuration = (): number =>
  toNumber(useConfiguration().configurationFields.overlay_duration) ?? COUNTDOWN;
