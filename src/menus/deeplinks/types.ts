/** Ends the handling of a link. A finisher does the last work of the command, and must then call `done`. */
type FinishLink = (finisher?: (done: () => void) => void) => void;

export interface LinkEnd {
  /** Does nothing once a later link has arrived. */
  readonly onFinish: FinishLink;
  /** False once a later link has arrived. */
  readonly isLatest: () => boolean;
}

/** The input of a deep link's command. */
export interface URLSchemeCommand extends LinkEnd {
  /** The link, unchanged since it was received. */
  readonly url: string;
  readonly query: Readonly<Record<string, string>>;
}

/** The command of a deep link. It is a React hook and runs at every render until the link is handled. */
export type URLSchemeHook = (command: URLSchemeCommand) => void;
