import { createSharedContext } from './createSharedContext';

/** Whether the current screen is shown inside another screen. */
export const ContainerContext = createSharedContext(
  { isScreenWrappedInContainer: false },
  ({ value }) => typeof value === 'boolean',
);
