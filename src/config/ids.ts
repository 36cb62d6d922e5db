import { memoize } from 'es-toolkit';
import { v5 } from 'uuid';

const IDS = '0c2f1a54-7d0e-4c39-9a53-5b1d6f0f7a11';

const derive = memoize((name: string) => v5(name, IDS));

/** The id of a thing of the layout: always the same for the same name. */
export const idOf = (
  kind: 'layout' | 'screen' | 'component' | 'cell style' | 'navigation',
  name: string,
): string => derive(`${kind} ${name}`);

export const layoutId = (device: string): string => idOf('layout', device);
export const screenId = (name: string): string => idOf('screen', name);
export const cellStyleId = (name: string): string => idOf('cell style', name);
