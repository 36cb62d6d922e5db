import { Logger } from '../../core/utils/logger';

/** The player's records stand under a category of their own. */
export const playerLogger = new Logger('player', 'plugins/LumenoPlayerPlugin');
