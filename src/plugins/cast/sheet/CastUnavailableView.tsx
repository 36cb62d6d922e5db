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
      {/* there is no page of help to open */}
      <CastSheetButton configuration={configuration} title={getHelpButton} onPress={() => undefined} />
    </>
  );
}
