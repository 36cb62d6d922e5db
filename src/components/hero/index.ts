/*
 * Registers the wrapped hero as a row that does not ask for further pages.
 */
import { exportPlugin } from '../../core/plugins/registry';
import { VettoUIComponent } from '../../screens/river/VettoUIComponent';
import { Hero } from './Hero';

export default exportPlugin('Hero', VettoUIComponent(Hero), 'ui_component', 'hero-lm', {
  role: 'row',
  asksForPages: false,
  canBeLetGo: true,
});
