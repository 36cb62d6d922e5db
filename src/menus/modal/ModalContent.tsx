/*
 * Chooses how the content of an open modal is drawn. Data with a ModalBottomSheetContent becomes a
 * bottom sheet, and other data goes to ScreenResolver inside a ModalNavigation.
 */
import { StyleSheet, View } from 'react-native';
import { ModalNavigation } from '../../core/navigation/ModalNavigation';
import type { BottomSheet, ScreenData } from '../../core/navigation/types';
import { useOpening } from '../../core/utils/useOpening';
import { ScreenResolver } from '../../screens/river/ScreenResolver';
import { ModalBottomSheet } from './ModalBottomSheet';
import { ModalScreen } from './ModalScreen';

interface Props {
  readonly modalScreenProps: {
    readonly screenData: ScreenData | BottomSheet;
    readonly screenId?: string;
    readonly screenType: string;
  };
}

export function ModalContent({ modalScreenProps }: Props) {
  const { screenData } = modalScreenProps;
  // Serves as the key: a new value mounts the sheet or screen again with fresh state.
  const opening = useOpening(screenData);
  if ('ModalBottomSheetContent' in screenData)
    return <ModalBottomSheet key={opening} {...(screenData as BottomSheet)} />;

  const screen = (
    <ModalNavigation>
      <ScreenResolver key={opening} {...modalScreenProps} screenData={screenData} />
    </ModalNavigation>
  );
  // OpenModal passes river unless the modal's props name another type. Other types fill the modal
  // without a close button.
  if (modalScreenProps.screenType === 'river') return <ModalScreen>{screen}</ModalScreen>;
  return <View style={StyleSheet.absoluteFill}>{screen}</View>;
}
