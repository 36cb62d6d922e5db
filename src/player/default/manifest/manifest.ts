import { generateManifest } from '../../../screens/river/plugins';
import { manifestConfig, VERSION } from './manifestConfig';

/** The schema of the running platform. */
export const manifestJson = generateManifest({ manifestConfig, version: VERSION });
