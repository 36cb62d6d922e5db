import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { deepLinkingLogger } from '../../core/navigation/deepLinks';
import { Spinner } from '../../core/theme/Spinner';
import { useTheme } from '../../core/theme/ThemeManager';
import type { LinkEnd } from './types';
import { useUrlSchemeHandler } from './useUrlSchemeHandler';

interface Props extends LinkEnd {
  readonly url: string;
}

/** A spinner in place of the app, while the link's command runs. */
export function URLSchemeHandler(props: Props) {
  const { url, onFinish } = props;
  const { app_background_color } = useTheme();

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
      <CommandBoundary onError={fail}>
        <Command {...props} />
      </CommandBoundary>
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
