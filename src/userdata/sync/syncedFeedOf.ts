interface SyncSettings {
  readonly enable_server_sync?: unknown;
  readonly synced_feed?: { readonly source?: string };
}

/** The address of the list on the server, or undefined if server sync is off. */
export const syncedFeedOf = (settings: SyncSettings | undefined): string | undefined =>
  settings?.enable_server_sync ? (settings.synced_feed?.source ?? '') : undefined;
