import type { ChangeEvent } from 'react';
import { styledElement } from '../browser/styledElement';
import type { TextInputTvProps } from './TextInputTv.types';

const Field = styledElement('input', {
  border: '0 solid black',
  boxSizing: 'border-box',
  font: '14px System',
  margin: 0,
  minWidth: 0,
  outlineStyle: 'none',
  padding: 0,
});

/**
 * An `input` element with the props of React Native's `TextInput`. The `TextInput` of react-native-web would
 * keep all key presses to itself, and the remote control could not leave the field.
 */
export function TextInputTv({
  additional,
  onChangeText,
  onChange = (event) => onChangeText?.((event as unknown as ChangeEvent<HTMLInputElement>).target.value),
  onEndEditing,
  onBlur = onEndEditing as TextInputTvProps['onBlur'],
  onPress,
  secureTextEntry,
  placeholderTextColor: _,
  caretHidden,
  accessibilityLabel,
  style,
  ...props
}: TextInputTvProps) {
  return (
    <>
      {additional?.()}
      <Field
        {...props}
        {...(secureTextEntry === true && { type: 'password' })}
        aria-label={accessibilityLabel}
        onChange={onChange}
        onBlur={onBlur}
        onClick={onPress}
        style={[style, caretHidden && { caretColor: 'transparent' }]}
      />
    </>
  );
}
