/*
 * Wraps the toolkit's text input and renders it again when the system's colour scheme changes.
 */
import { type Ref, useSyncExternalStore } from 'react';
import { Appearance, TextInput, type TextInputProps } from 'react-native';
import { getPlatform } from '../../core/utils/platform';

export interface TextInputTvProps extends TextInputProps {
  readonly ref?: Ref<TextInput>;
}

/** A text input for televisions: tvOS shows its keyboard in the system's colours. */
export function TextInputTv(props: TextInputTvProps) {
  const colourScheme = useSyncExternalStore(watchColourScheme, Appearance.getColorScheme);
  const keyboardAppearance = getPlatform() === 'tvos' ? (colourScheme as 'light' | 'dark') : undefined;
  // The caller's props come last, so a `keyboardAppearance` given by the caller wins.
  return <TextInput keyboardAppearance={keyboardAppearance} {...props} />;
}

/**
 * Defined outside the component, because a new function on each render would make React subscribe
 * again.
 */
function watchColourScheme(onChange: () => void) {
  const subscription = Appearance.addChangeListener(onChange);
  return () => subscription.remove();
}
