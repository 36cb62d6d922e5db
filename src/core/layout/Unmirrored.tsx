import { View, type ViewProps } from 'react-native';

/**
 * Prevents its children from being mirrored on devices with a right-to-left language: left stays left. The
 * component that uses this view mirrors its content itself.
 */
export const Unmirrored = ({ style, ...props }: ViewProps) => (
  <View {...props} {...onPages} style={[style, onDevices]} />
);

const onPages = { dir: 'ltr' } as ViewProps;
const onDevices = { direction: 'ltr' } as const;
