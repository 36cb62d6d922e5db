import { whenDrawn } from '../../core/late/whenDrawn';
import { exportPlugin } from '../../core/plugins/registry';
import { isTV } from '../../core/utils/platform';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { HorizontalList } from './HorizontalList';

// phones load this component at once, because their home screen always has such a row
const Component = isTV()
  ? whenDrawn(async () => VettoUIComponent((await import('./HorizontalListTV')).HorizontalListTV))
  : VettoUIComponent(HorizontalList);

export default exportPlugin('HorizontalList', Component, 'ui_component', 'horizontal_list_lm', {
  role: 'row',
  asksForPages: true,
  canBeLetGo: true,
});
