/*
 * Shows the search screen on phones: a bar with the text field, and the results below it. The
 * typed query passes through `useSearched`, whose `searched` value decides whether results are
 * shown and which feed address they come from, while its `search` value reaches the components
 * through the context. The bar only reports changes and presses; the state and the navigation stay
 * here.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { useAnalytics } from '../../../core/analytics/AnalyticsContext';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useStoreState } from '../../../core/store/bindings';
import type { RiverRecord } from '../../../core/types/configuration';
import { VettoPipesSearchContext } from '../../../feeds/contexts/VettoPipesSearchContext';
import type { ScreenPluginProps } from '../../river/types';
import { canBeSearched, getResultsUrl } from './getResultsUrl';
import { SearchBar } from './SearchBar';
import { SearchResults } from './SearchResults';
import { useQuery, useSearched } from './useQuery';

/** A search field, with the results in the river's components below it. */
function MobileSearchScreen({ screenData }: ScreenPluginProps) {
  const river = screenData as RiverRecord;
  const { query, setQuery } = useQuery();
  const { goBack } = useNavigation();
  const { sendBackButtonClickEvent } = useAnalytics();
  const layoutVersion = useStoreState(({ appData }) => appData.layoutVersion);
  const { searched, search } = useSearched(query);

  // The click is reported first, while this screen is still the open one.
  const leave = () => {
    sendBackButtonClickEvent();
    goBack();
  };

  // The responder system asks the deepest view first, so this view gets only the touches that no
  // child claims. Releasing such a touch closes the keyboard.
  return (
    <View style={styles.screen} onStartShouldSetResponder={() => true} onResponderRelease={Keyboard.dismiss}>
      <SearchBar styles={river.styles} query={query} setQuery={setQuery} onBack={leave} />
      <VettoPipesSearchContext.ValueProvider value={search}>
        <SearchResults
          shouldShowResults={canBeSearched(searched)}
          riverComponents={river.ui_components}
          screenId={river.id}
          fallbackScreenId={river.general?.fallback as string | undefined}
          feedUrl={getResultsUrl(river, searched, layoutVersion)}
        />
      </VettoPipesSearchContext.ValueProvider>
    </View>
  );
}

export default VettoPipesSearchContext.withProvider(MobileSearchScreen);

const styles = StyleSheet.create({ screen: { flex: 1 } });
