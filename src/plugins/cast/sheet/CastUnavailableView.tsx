import { CastSheetButton } from './CastSheetButton';
import { CastSheetHeader, type CastViewProps } from './CastSheetHeader';

export function CastUnavailableView({ configuration, onClose }: CastViewProps) {
  const { unavailableTitle, unavailableSummary, getHelpButton } = configuration.localizations;
  return (
    <>
      <CastSheetHeader
        configuration={configuration}
        title={unavailableTitle}
        summary={unavailableSummary}
        onClose={onClose}
      />
      {/* the button does nothing, because the app has no help page to open */}
      <CastSheetButton configuration={configuration} title={getHelpButton} onPress={() => undefined} />
    </>
  );
}
