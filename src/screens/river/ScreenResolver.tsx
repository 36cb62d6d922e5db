import { pascalCase } from 'es-toolkit';
import type { ComponentType } from 'react';
import { usePickFromState } from '../../core/store/bindings';
import type { ScreenPluginProps } from './types';

/** Draws whatever serves a screen type. */
export function ScreenResolver(props: ScreenPluginProps) {
  const { components } = usePickFromState('components');
  const Screen = components[pascalCase(props.screenType ?? '')] as
    | ComponentType<ScreenPluginProps>
    | undefined;
  return Screen ? <Screen {...props} /> : null;
}
