/** Runs the script in pages of that origin alone: wherever the visitor has got to meanwhile, nobody else sees it. */
export const onlyAt = (origin: string | undefined, script: string): string =>
  `if (location.origin === ${JSON.stringify(origin ?? '')}) { ${script} } true;`;
