import type { ComponentType } from 'react';
import { PressArea } from '../../../../core/focus/PressArea';
import { MIRRORED } from '../../../../core/layout/mirrored';
import type { IconProps } from '../../icons';
import { CustomIcon } from './CustomIcon';
import { IconView } from './IconView';

export interface BarButtonProps {
  readonly testID: string;
  readonly Icon: ComponentType<IconProps>;
  readonly colour: string;
  /** The address of a picture that replaces the icon. */
  readonly asset: string | null | undefined;
  readonly isMirrored?: boolean;
  readonly onPress: () => void;
}

export const BarButton = ({ testID, Icon, colour, asset, isMirrored, onPress }: BarButtonProps) => (
  <PressArea testID={testID} accessibilityLabel={testID} onPress={onPress} style={highlight}>
    {() =>
      asset ? (
        <CustomIcon width={40} height={40} source={asset} />
      ) : (
        <IconView Icon={Icon} fill={colour} containerStyle={isMirrored && MIRRORED} />
      )
    }
  </PressArea>
);

/** Marks a pressed or focused button. The half-transparent grey is visible on a bar of any colour. */
export const highlight = (isActive: boolean) => ({
  borderRadius: 4,
  backgroundColor: isActive ? 'rgba(160, 160, 160, 0.4)' : 'transparent',
});
