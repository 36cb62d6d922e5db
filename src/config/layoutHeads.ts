/**
 * How the built-in layouts begin. Addresses and the app's start need no more of them, and their screens are a lot of
 * code.
 */
export const layoutHeads = {
  phone: { api_version: 'v2', id: '249a37ad-3ed1-811a-b924-6b238ab7395f' },
  tablet: { api_version: 'v2', id: '1bbaa065-c872-e136-8013-01fe4b89e28d' },
  television: { api_version: 'v2', id: 'f0d6cafa-9283-5cd8-fcd3-29cfe17c3d84' },
} as const;
