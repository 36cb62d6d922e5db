/**
 * How much of each download has arrived, by entry id: from 0 to 1, or below 0 while the host does not know. In
 * a module of its own, because the download manager's buttons contain the drawings that show the progress.
 */
export const downloadProgress = new Map<string, number>();
