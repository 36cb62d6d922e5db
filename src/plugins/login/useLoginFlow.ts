import { useState } from 'react';
import { useNavigationSource } from '../../core/navigation/useNavigation';
import type { HookPlugin } from '../../core/screenHooks/types';
import { usePickFromState } from '../../core/store/bindings';
import type { Rivers } from '../../core/store/types';
import { usePluginConfiguration } from '../../core/theme/useConfiguration';
import type { RiverRecord, Section } from '../../core/types/configuration';
import { getOwn } from '../../core/utils/objects';
import { dropFeedsWithStoredKeys } from '../../feeds/dropFeedsWithStoredKeys';
import type { ScreenPluginProps } from '../../screens/river/types';
import { LoginFlowDataModel } from './LoginFlowDataModel';
import type { LoginResponse } from './LoginResponse';
import { log_error, PLUGIN_ID, reportOf } from './loginLogger';
import { tokenStorageModule } from './loginStorage';
import { getStyles, manifest } from './manifest';
import { showAlert } from './showAlert';
import { getLocalizations } from './texts';

const configured = { custom_configuration_fields: manifest.custom_configuration_fields };

export type LoginFlow = ReturnType<typeof useLoginFlow>;

/** The settings, texts and functions of the login page, as a hook and as an ordinary screen. */
export function useLoginFlow(props: ScreenPluginProps) {
  const { rivers } = usePickFromState('rivers');
  const { get: getNavigator } = useNavigationSource();
  const { configurationFields } = usePluginConfiguration(PLUGIN_ID, configured);
  const [screenId] = useState(() => screenIdOf(props) || getNavigator().activeRiver?.id || '');
  const { general, styles, localizations } = getRiverData(rivers, screenId);
  const [dataModel] = useState(
    () => new LoginFlowDataModel(configurationFields, general?.login_endpoint as string | undefined),
  );

  const { presented_by_user_account } = (props.screenData ?? {}) as Section;
  const texts = getLocalizations(localizations);
  const showGeneralErrorAlert = () =>
    showAlert(texts.general_error_dialog_title, texts.general_error_dialog_message);

  return {
    screenId,
    general,
    texts,
    dataModel,
    screenStyles: getStyles(styles),
    showGeneralErrorAlert,

    /**
     * Whether the page was opened to log out. The user account component offers a logout to every user with a
     * token, even an expired one.
     */
    isLogout: async () => Boolean(presented_by_user_account && (await tokenStorageModule.get())),

    /** Stores the login. Resolves with whether this worked, and shows an alert if it didn't. */
    async keep(response: LoginResponse): Promise<boolean> {
      try {
        await dataModel.saveResponse(response);
        dropFeedsWithStoredKeys();
        return true;
      } catch (error) {
        const report = reportOf(error);
        log_error(`onMessage: error: ${report.message}`, { error: report });
        showGeneralErrorAlert();
        return false;
      }
    },

    /** Returns a function that opens the screen configured for after the login, or undefined without one. */
    getDestination(): (() => void) | undefined {
      const { goHome, replace } = getNavigator();
      const { login_completion_action, navigate_to_login_screen } = general ?? {};
      const target = getOwn(rivers, navigate_to_login_screen as string | undefined);
      if (login_completion_action === 'go_home') return () => goHome();
      return login_completion_action === 'go_to_screen' && target ? () => replace(target) : undefined;
    },
  };
}

function screenIdOf({ screenId, screenData, hookPlugin }: ScreenPluginProps): string | undefined {
  const { id } = (screenData ?? {}) as Partial<RiverRecord>;
  return screenId || id || (hookPlugin as HookPlugin | undefined)?.screen_id;
}

const getRiverData = (rivers: Rivers, id: string): Partial<RiverRecord> =>
  Object.values(rivers).find((river) => river.id === id) ?? {};
