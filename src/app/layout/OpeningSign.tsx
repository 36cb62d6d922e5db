import { isHookRoute } from '../../core/navigation/routes';
import { useNavigationValue } from '../../core/navigation/useNavigation';
import { LateSpinner } from '../../core/theme/LateSpinner';

/**
 * Shows a spinner over the current screen while the next screen takes long to open, for example during a slow
 * login check.
 */
export function OpeningSign() {
  const waitsFor = useNavigationValue(({ openingRoute, currentRoute, modalState }) =>
    modalState?.visible || isHookRoute(currentRoute) ? undefined : openingRoute,
  );
  return waitsFor ? <LateSpinner key={waitsFor} /> : null;
}
