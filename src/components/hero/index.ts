import { exportPlugin } from '../../core/plugins/registry';
import { whenDrawn } from '../../core/plugins/whenDrawn';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';

const Component = whenDrawn(async () => VettoUIComponent((await import('./Hero')).Hero));

export default exportPlugin('Hero', Component, 'ui_component', 'hero-lm');
