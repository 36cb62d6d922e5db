/**
 * Names the states of a download as the host's strings, and derives from them a union type of the
 * same name.
 */
export const OfflineItemState = {
  notExist: 'NOT_EXISTS',
  preparing: 'PREPARING',
  inProgress: 'IN_PROGRESS',
  error: 'ERROR',
  completed: 'COMPLETED',
  expired: 'EXPIRED',
} as const;
export type OfflineItemState = (typeof OfflineItemState)[keyof typeof OfflineItemState];
