/** Ends a link; the finisher does the command's last work and then calls `done` itself. */
type FinishLink = (finisher?: (done: () => void) => void) => void;

export interface LinkEnd {
  /** Does nothing once a later link has arrived. */
  readonly onFinish: FinishLink;
  /** False once a later link has arrived. */
  readonly isLatest: () => boolean;
}

/** What a deep link's command gets. */
export interface URLSchemeCommand extends LinkEnd {
  /** As it was received. */
  readonly url: string;
  readonly query: Readonly<Record<string, string>>;
}

/** A hook: it runs at every drawing for as long as its link is pending. */
export type URLSchemeHook = (command: URLSchemeCommand) => void;
