import { Logger } from '../../core/utils/logger';

export const playerLogger = new Logger('player', 'plugins/LumenoPlayerPlugin');
