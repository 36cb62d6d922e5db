/** Ends a link; the finisher does the command's last work and then calls `done` itself. */
export type FinishLink = (finisher?: (done: () => void) => void) => void;

/** What a deep link's command gets. */
export interface URLSchemeCommand {
  /** As it was received. */
  readonly url: string;
  readonly query: Readonly<Record<string, string>>;
  readonly onFinish: FinishLink;
}

/** A hook: it runs at every drawing for as long as its link is pending. */
export type URLSchemeHook = (command: URLSchemeCommand) => void;
