import { useState } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/**
 * Its test id is also its accessibility label. Builds for user-interface tests hide it from accessibility
 * tools.
 */
export function Touchable({ testID, ...props }: TouchableOpacityProps) {
  const [isAccessible] = useState(() => process.env.VETTO_UI_TESTS_ENV !== 'true');
  return <TouchableOpacity {...props} testID={testID} aria-label={testID} accessible={isAccessible} />;
}
