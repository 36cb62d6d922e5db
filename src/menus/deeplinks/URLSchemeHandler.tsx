import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { deepLinkingLogger } from '../../core/navigation/deepLinks';
import { START_ROUTE } from '../../core/navigation/routes';
import { useNavigationValue } from '../../core/navigation/useNavigation';
import { useStoreState } from '../../core/store/bindings';
import { Spinner } from '../../core/theme/Spinner';
import { useTheme } from '../../core/theme/ThemeManager';
import type { FinishLink } from './types';
import { useUrlSchemeHandler } from './useUrlSchemeHandler';

interface Props {
  readonly url: string;
  readonly onFinish: FinishLink;
}

/** A spinner in place of the app, while the link's command runs. */
export function URLSchemeHandler({ url, onFinish }: Props) {
  const { app_background_color } = useTheme();
  const isLaunched = useStoreState((state) => state.appState.appLaunched);
  const isRouted = useNavigationValue(({ currentRoute }) => currentRoute !== START_ROUTE);

  const fail = (error: Error) =>
    onFinish((done) => {
      deepLinkingLogger.warning(`unable to resolve ${url}: ${error.message}`);
      done();
    });

  return (
    <View
      style={[styles.screen, { backgroundColor: app_background_color as string | undefined }]}
      testID="url_scheme_handler"
    >
      <Spinner size="large" />
      {/* start-up loads the configuration and goes home: a link handled before would be overrun */}
      {isLaunched && isRouted ? (
        <CommandBoundary onError={fail}>
          <Command url={url} onFinish={onFinish} />
        </CommandBoundary>
      ) : null}
    </View>
  );
}

function Command(props: Props) {
  useUrlSchemeHandler(props);
  return null;
}

/** Catches what a command raises, wherever in its run. */
class CommandBoundary extends Component<{ onError: (error: Error) => void; children: ReactNode }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error): void {
    this.props.onError(error);
  }

  override render(): ReactNode {
    return this.state.hasFailed ? null : this.props.children;
  }
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
