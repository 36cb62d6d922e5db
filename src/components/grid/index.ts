/*
 * Registers the grid as a plugin, with its television or its touch version behind a late import
 * that is chosen once, when the module loads.
 */
import { whenDrawn } from '../../core/late/whenDrawn';
import { exportPlugin } from '../../core/plugins/registry';
import { isTV } from '../../core/utils/platform';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = isTV()
  ? whenDrawn(async () => VettoUIComponent((await import('./GridTV')).GridTV))
  : whenDrawn(async () => VettoUIComponent((await import('./Grid')).Grid));

/**
 * In a group, `asksForPages` lets the last such child load the next page.
 */
export default exportPlugin('Grid', Component, 'ui_component', 'grid-lm', {
  role: 'row',
  asksForPages: true,
  canBeLetGo: false,
});
