import { memoize } from 'es-toolkit';
import { md5 } from 'js-md5';

const PARTS = /(.{8})(.{4})(.{4})(.{4})(.{12})/;

const derive = memoize((name: string) => md5(name).replace(PARTS, '$1-$2-$3-$4-$5'));

/** Returns an id for a part of the layout. The same kind and name always give the same id. */
export const idOf = (
  kind: 'layout' | 'screen' | 'component' | 'cell style' | 'navigation',
  name: string,
): string => derive(`${kind} ${name}`);

export const screenId = (name: string): string => idOf('screen', name);
export const cellStyleId = (name: string): string => idOf('cell style', name);
