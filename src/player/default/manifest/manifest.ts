import { generateManifest } from '../../../core/plugins/lookup';
import { manifestConfig, VERSION } from './manifestConfig';

/** The configuration schema for the current platform. */
export const manifestJson = generateManifest({ manifestConfig, version: VERSION });
