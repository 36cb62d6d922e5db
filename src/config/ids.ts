import { memoize } from 'es-toolkit';
import { md5 } from 'js-md5';

const PARTS = /(.{8})(.{4})(.{4})(.{4})(.{12})/;

const derive = memoize((name: string) => md5(name).replace(PARTS, '$1-$2-$3-$4-$5'));

/** The id of a thing of the layout: always the same for the same name. */
export const idOf = (
  kind: 'layout' | 'screen' | 'component' | 'cell style' | 'navigation',
  name: string,
): string => derive(`${kind} ${name}`);

export const screenId = (name: string): string => idOf('screen', name);
export const cellStyleId = (name: string): string => idOf('cell style', name);
