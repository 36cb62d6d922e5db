import { noop } from 'es-toolkit';
import { memo, useMemo } from 'react';
import { Keyboard } from 'react-native';
import type { UIComponentRecord } from '../../../core/types/configuration';
import { VettoPipesSearchContext } from '../../../feeds/contexts/VettoPipesSearchContext';
import { useFeedLoader } from '../../../feeds/useFeedLoader';
import { ComponentsMap } from '../../river/ComponentsMap';
import { River } from '../../river/River';

interface Props {
  /** What the results are found by: while somebody types, the field is ahead of it. */
  readonly query: string;
  readonly shouldShowResults: boolean;
  readonly riverComponents?: readonly UIComponentRecord[];
  readonly screenId: string;
  /** The screen in place of the results while there are none to show. */
  readonly fallbackScreenId?: string;
  readonly feedUrl?: string;
}

export const SearchResults = memo(function SearchResults(props: Props) {
  const { query, shouldShowResults, riverComponents = [], screenId, fallbackScreenId, feedUrl } = props;
  const { data } = useFeedLoader({ feedUrl });
  const search = useMemo(() => ({ context: query, setContext: noop }), [query]);

  if (!shouldShowResults) {
    return fallbackScreenId ? (
      <River key={fallbackScreenId} screenId={fallbackScreenId} scrollViewExtraProps={listProps} />
    ) : null;
  }
  return (
    <VettoPipesSearchContext.Context value={search}>
      <ComponentsMap
        riverId={screenId}
        riverComponents={riverComponents}
        feed={data ?? undefined}
        scrollViewExtraProps={listProps}
      />
    </VettoPipesSearchContext.Context>
  );
});

const listProps = {
  onScrollBeginDrag: Keyboard.dismiss,
  // a tapped result opens at once, whether or not the keyboard is up
  keyboardShouldPersistTaps: 'handled',
} as const;
