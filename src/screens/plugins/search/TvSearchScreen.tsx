/*
 * Joins the search bar and the results through one shared query. The bar edits `query` directly,
 * while the results get the deferred `searched`, both as the test for showing them and through the
 * inner context provider. That inner provider covers the outer one for the results alone, and its
 * setter does nothing, so components there cannot change the typed text. The river record supplies
 * the styles, texts, components and fallback screen.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusableGroup } from '../../../core/focus/Focusable';
import type { FocusNode } from '../../../core/focus/focusNode';
import { populateConfigurationValues } from '../../../core/theme/configurationValues';
import type { RiverRecord } from '../../../core/types/configuration';
import { useLocalizedStrings } from '../../../core/utils/localization';
import { VettoPipesSearchContext } from '../../../feeds/contexts/VettoPipesSearchContext';
import { useScreenMargins } from '../../river/television/useScreenMargins';
import type { ScreenPluginProps } from '../../river/types';
import { canBeSearched } from './getResultsUrl';
import { SearchResults } from './SearchResults';
import { TvSearchBar } from './TvSearchBar';
import { televisionFields, televisionTexts } from './televisionFields';
import { useQuery, useSearched } from './useQuery';

/** A search bar, with the results in the river's components below it. */
function TvSearchScreen({ screenData }: ScreenPluginProps) {
  const river = screenData as RiverRecord;
  const { query, setQuery } = useQuery();
  // Decide about results with `searched`, not `query`: the components search for the deferred
  // text, so the length check has to look at the same text.
  const { searched, search } = useSearched(query);
  const texts = useLocalizedStrings({ localizations: river.localizations });
  // The two groups point at each other through these refs: down leads from the bar to the results,
  // and up leads back.
  const bar = useRef<FocusNode>(null);
  const results = useRef<FocusNode>(null);
  const settings = populateConfigurationValues(televisionFields, river.styles);
  const { top } = useScreenMargins();

  // With the initial margin of 370 and a `top` of 60, the padding is 310, which puts the results
  // 370 below the top edge.
  return (
    // the screen already begins `top` lower; this padding adds the rest of the search screen's margin
    <View style={[styles.screen, { paddingTop: settings.screen_margin_top - top }]}>
      {/* the search bar comes before the results, so that the focus enters it first */}
      <FocusableGroup ref={bar} id="search-input" nextFocusDown={results}>
        <TvSearchBar
          query={query}
          setQuery={setQuery}
          settings={settings}
          placeholder={populateConfigurationValues(televisionTexts, texts).placeholder_message}
        />
      </FocusableGroup>
      <FocusableGroup ref={results} id="results-screen" nextFocusUp={bar}>
        <VettoPipesSearchContext.ValueProvider value={search}>
          <SearchResults
            shouldShowResults={canBeSearched(searched)}
            riverComponents={river.ui_components}
            screenId={river.id}
            fallbackScreenId={river.general?.fallback as string | undefined}
            groupId="search-screen"
          />
        </VettoPipesSearchContext.ValueProvider>
      </FocusableGroup>
    </View>
  );
}

/**
 * `useQuery` reads the search context while this screen renders, so the provider has to stand
 * around the whole screen and not inside it.
 */
export default VettoPipesSearchContext.withProvider(TvSearchScreen);

const styles = StyleSheet.create({ screen: { flex: 1 } });
