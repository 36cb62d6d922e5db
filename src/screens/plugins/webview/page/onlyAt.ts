/** Makes a script run only in pages of these origins. The user may have opened another server's page. */
export const onlyAt = (origins: readonly string[], script: string): string =>
  `if (${JSON.stringify(origins)}.indexOf(location.origin) >= 0) { ${script} } true;`;
