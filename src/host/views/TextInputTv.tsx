import { useSyncExternalStore } from 'react';
import { Appearance, TextInput } from 'react-native';
import { hostPlatform } from '../device/platform';
import { takeSystemFocus } from './SystemFocus';
import type { TextInputTvProps } from './TextInputTv.types';

/** A text input for televisions. On tvOS, its keyboard follows the light or dark mode of the system. */
export function TextInputTv({ onBlur, ...props }: TextInputTvProps) {
  const colourScheme = useSyncExternalStore(watchColourScheme, Appearance.getColorScheme);
  const keyboardAppearance = hostPlatform.name === 'tvos' ? (colourScheme as 'light' | 'dark') : undefined;
  return (
    <TextInput
      keyboardAppearance={keyboardAppearance}
      {...props}
      onBlur={(event) => {
        takeSystemFocus();
        onBlur?.(event);
      }}
    />
  );
}

function watchColourScheme(onChange: () => void) {
  const subscription = Appearance.addChangeListener(onChange);
  return () => subscription.remove();
}
