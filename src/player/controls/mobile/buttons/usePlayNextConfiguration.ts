import { useOverlayPlugin } from '../../../core/usePlayNext';

interface OverlayConfiguration {
  readonly configurationFields?: {
    readonly circular_progress_color_for_miniplayer?: string;
    readonly circular_total_color_for_miniplayer?: string;
    readonly skip_button_asset_for_miniplayer?: string;
  };
}

const DEFAULT_DURATION = 15;

/** The colours, picture and duration of the play-next ring, from the settings of the play-next plugin. */
export function usePlayNextConfiguration() {
  const overlay = useOverlayPlugin();
  // A published configuration changes only the plugins' settings, so every render calls the same hooks.
  const configuration = overlay?.useConfiguration?.() as OverlayConfiguration | undefined;
  const totalDuration = overlay?.useTotalDuration?.() ?? DEFAULT_DURATION;
  const fields = configuration?.configurationFields;

  return {
    totalDuration,
    circularProgressColor: fields?.circular_progress_color_for_miniplayer,
    circularTotalColor: fields?.circular_total_color_for_miniplayer,
    skipButtonAsset: fields?.skip_button_asset_for_miniplayer,
  };
}
