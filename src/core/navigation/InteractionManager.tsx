import { type ComponentType, type ReactNode, useCallback } from 'react';
import { useAnalytics } from '../analytics/AnalyticsContext';
import { LUMENO_EVENTS, sendLumenoEvent } from '../bridge/lumenoManager';
import { appStore } from '../store/appStore';
import { screenRoute } from './routes';
import { homeRiverSelector } from './state';
import { useBackHandler } from './useBackHandler';
import { useNavigationSource } from './useNavigation';

/**
 * Handles the back key for the whole app, so that the system never reacts to the key itself. Screens add
 * their listeners later than this component, and the latest listener is asked first.
 */
function InteractionManager({ children }: { children: ReactNode }) {
  const { get: getNavigator } = useNavigationSource();
  const { sendHardwareBackButtonClickEvent } = useAnalytics();

  const handleBack = useCallback(() => {
    const { canGoBack, currentRoute, goBack, replace, uncover } = getNavigator();
    const home = homeRiverSelector({ rivers: appStore.get('rivers') });

    if (uncover('back')) return true;
    if (canGoBack()) {
      sendHardwareBackButtonClickEvent();
      goBack();
    } else if (!home || currentRoute === screenRoute('river', home.id)) {
      sendLumenoEvent(LUMENO_EVENTS.MOVE_APP_TO_BACKGROUND, { MOVE_APP_TO_BACKGROUND: true });
    } else {
      replace(home);
    }
    return true;
  }, [getNavigator, sendHardwareBackButtonClickEvent]);

  useBackHandler(handleBack);
  return children;
}

export function withInteractionManager<Props extends object>(
  Component: ComponentType<Props>,
): ComponentType<Props> {
  return (props) => (
    <InteractionManager>
      <Component {...props} />
    </InteractionManager>
  );
}
