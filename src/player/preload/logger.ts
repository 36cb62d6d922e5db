import { Logger } from '../../core/utils/logger';

export const logger = new Logger('plugin', 'lumeno-video-preload');

/** An address without its query, which may hold what opens a stream. */
export const placeOf = (url: unknown): string => String(url).replace(/[?#].*$/s, '');
