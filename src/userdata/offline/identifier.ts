/**
 * Holds the one key that registration, manifest and configuration lookups share.
 */
export const OFFLINE_EXPERIENCE = 'offline-experience';
