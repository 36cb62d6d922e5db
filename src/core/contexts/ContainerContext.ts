import { createSharedContext } from './createSharedContext';

/** Whether the current screen is drawn inside another screen's container. */
export const ContainerContext = createSharedContext(
  { isScreenWrappedInContainer: false },
  ({ value }) => typeof value === 'boolean',
);
