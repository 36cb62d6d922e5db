import { whenDrawn } from '../../core/late/whenDrawn';
import { useLayoutConfiguration } from '../../core/theme/useConfiguration';
import type { NavItemPluginProps } from '../../menus/types';
import { CAST_ACTION } from '../cast/identifier';
import { Button } from './Button';
import { getManifest } from './manifest';

const ButtonLegacy = whenDrawn(async () => (await import('./ButtonLegacy')).ButtonLegacy);

/** The nav bar's cast button. As configured, it uses the cast action or the older cast plugin. */
export function CastNavItem({ navItem }: NavItemPluginProps) {
  const { general, styles, localizations } = useLayoutConfiguration(navItem, getManifest());
  const { plugin_identifier: identifier } = general;

  return identifier === CAST_ACTION ? (
    <Button identifier={identifier} customStyles={styles} />
  ) : (
    <ButtonLegacy identifier={identifier} customStyles={styles} localizations={localizations} />
  );
}
