import type { ReactNode, Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export interface TextInputTvProps extends TextInputProps {
  readonly ref?: Ref<TextInput>;
  /** Renders content in front of the field, in browsers only. */
  readonly additional?: () => ReactNode;
}
