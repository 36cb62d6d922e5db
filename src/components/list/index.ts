/*
 * Registers the list as a UI component. Its code is imported dynamically, when the function given
 * to `whenDrawn` runs.
 */
import { whenDrawn } from '../../core/late/whenDrawn';
import { PLAIN_ROW } from '../../core/plugins/componentTraits';
import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => VettoUIComponent((await import('./List')).List));

export default exportPlugin('List', Component, 'ui_component', 'list-lm', PLAIN_ROW);
