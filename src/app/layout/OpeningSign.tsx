import { isHookRoute } from '../../core/navigation/routes';
import { useNavigationValue } from '../../core/navigation/useNavigation';
import { LateSpinner } from '../../core/theme/LateSpinner';

/** Shows over the screen where something was tapped that its opening is under way, such as a slow check of the login. */
export function OpeningSign() {
  const waitsFor = useNavigationValue(({ openingRoute, currentRoute, modalState }) =>
    modalState?.visible || isHookRoute(currentRoute) ? undefined : openingRoute,
  );
  return waitsFor ? <LateSpinner key={waitsFor} /> : null;
}
