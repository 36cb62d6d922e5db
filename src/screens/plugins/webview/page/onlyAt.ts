/** Runs the script in pages of those origins alone: wherever the visitor has got to meanwhile, nobody else sees it. */
export const onlyAt = (origins: readonly string[], script: string): string =>
  `if (${JSON.stringify(origins)}.indexOf(location.origin) >= 0) { ${script} } true;`;
