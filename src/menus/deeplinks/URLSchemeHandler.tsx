import { StyleSheet, View } from 'react-native';
import { FailureBorder } from '../../core/layout/FailureBorder';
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
      <FailureBorder onFailure={fail}>
        <Command {...props} />
      </FailureBorder>
    </View>
  );
}

function Command(props: Props) {
  useUrlSchemeHandler(props);
  return null;
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
