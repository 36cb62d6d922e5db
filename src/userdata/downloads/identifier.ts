/**
 * One id shared by the plugin's registration, settings, logging and stored list.
 */
export const OFFLINE_CONTENT = 'offline-content-button';
