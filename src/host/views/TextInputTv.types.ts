import type { ReactNode, Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export interface TextInputTvProps extends TextInputProps {
  readonly ref?: Ref<TextInput>;
  /** For pages: draws what stands before the field. */
  readonly additional?: () => ReactNode;
}
