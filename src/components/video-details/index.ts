import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { VideoDetails } from './VideoDetails';

export default exportPlugin(
  'Video Details',
  VettoUIComponent({ Component: VideoDetails, options: { allowsEmptyDataSource: true } }),
  'ui_component',
  'video-details-lm',
);
