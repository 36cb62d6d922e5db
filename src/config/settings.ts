/** Where the published configuration, its feeds and its services live. A page is served from the same place. */
export const servicesOrigin = globalThis.location?.origin ?? 'http://localhost:8080';

/** Answers {jwt}: what the services know of the device. */
export const deviceInformationUrl = `${servicesOrigin}/services/device-information`;

/** Tells editors how an entry's type finds its screen. */
export const typeMappingDocsUrl = `${servicesOrigin}/docs/type-mapping`;
