import { View, type ViewProps } from 'react-native';

/** What stands in it stays where it is put, left at the left, on mirrored devices too: its owner does the mirroring. */
export const Unmirrored = ({ style, ...props }: ViewProps) => (
  <View {...props} {...onPages} style={[style, onDevices]} />
);

const onPages = { dir: 'ltr' } as ViewProps;
const onDevices = { direction: 'ltr' } as const;
