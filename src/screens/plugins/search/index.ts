/*
 * Registers the search screen as `lm_search_screen` and picks its loader by platform.
 */
import { screenWhenDrawn } from '../../../core/late/screenWhenDrawn';
import { exportPlugin } from '../../../core/plugins/registry';
import { platformSelect } from '../../../core/utils/platform';

/**
 * The dynamic imports put off loading either screen's module until its function is called.
 */
const mobile = async () => (await import('./MobileSearchScreen')).default;
const television = async () => (await import('./TvSearchScreen')).default;

export default exportPlugin(
  'Search Screen',
  screenWhenDrawn(platformSelect({ ios: mobile, android: mobile, default: television })),
  'general',
  'lm_search_screen',
);
