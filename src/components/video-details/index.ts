/*
 * Registers the video details as a UI component whose code is imported when the function given to
 * `whenDrawn` runs.
 */
import { whenDrawn } from '../../core/late/whenDrawn';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => {
  const { VideoDetails } = await import('./VideoDetails');
  // The component reads its entry from the state of the video modal, so it has to work without a
  // data source.
  return VettoUIComponent({ Component: VideoDetails, options: { allowsEmptyDataSource: true } });
});

export default exportPlugin('Video Details', Component, 'ui_component', 'video-details-lm', PLAIN_ROW);
