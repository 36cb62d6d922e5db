import { generateManifest } from '../../../core/plugins/lookup';
import { manifestConfig, VERSION } from './manifestConfig';

/** The schema of the running platform. */
export const manifestJson = generateManifest({ manifestConfig, version: VERSION });
