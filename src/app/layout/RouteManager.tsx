import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getPathAttributes } from '../../core/navigation/routes';
import type { ScreenData } from '../../core/navigation/types';
import { useNavigation } from '../../core/navigation/useNavigation';
import { ScreenResolver } from '../../screens/river/ScreenResolver';

interface Props {
  readonly pathname: string;
  readonly screenData?: ScreenData;
}

/** Renders the last screen of the route. A film that opens above it does not render it again. */
export const RouteManager = memo(function RouteManager({ pathname, screenData, ...rest }: Props) {
  const { screenType, screenId } = getPathAttributes({ pathname }).at(-1) ?? {};
  return (
    <View style={styles.screen} testID={screenId} aria-label={screenId}>
      <ScreenResolver screenType={screenType} screenId={screenId} screenData={screenData} {...rest} />
    </View>
  );
});

/** Renders the screen of the navigator's current route. */
export function CurrentRouteManager(props: object) {
  const { currentRoute, screenData } = useNavigation();
  return <RouteManager pathname={currentRoute} screenData={screenData} {...props} />;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
