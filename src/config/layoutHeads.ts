/**
 * The version and the id of each built-in layout. They are kept apart from the screens, because the app's
 * start needs only them, and the screens are a lot of code.
 */
export const layoutHeads = {
  phone: { api_version: 'v2', id: '249a37ad-3ed1-811a-b924-6b238ab7395f' },
  tablet: { api_version: 'v2', id: '1bbaa065-c872-e136-8013-01fe4b89e28d' },
  television: { api_version: 'v2', id: 'f0d6cafa-9283-5cd8-fcd3-29cfe17c3d84' },
} as const;
