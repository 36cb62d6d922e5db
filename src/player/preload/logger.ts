import { Logger } from '../../core/utils/logger';

export const logger = new Logger('plugin', 'lumeno-video-preload');

/** Removes the query from an address, because it may contain a key that gives access to a stream. */
export const placeOf = (url: unknown): string => String(url).replace(/[?#].*$/s, '');
