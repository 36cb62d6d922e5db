/*
 * Draws the header of a group from the group's own feed. The settings come from the manifest
 * merged with the component's configuration, and an optional title replaces the feed's title
 * before the item reaches the cell. On the two television platforms the cell is a plain view;
 * elsewhere it can be pressed to open the feed, provided that its cell style has a button.
 */
import { StyleSheet, View } from 'react-native';
import { generateManifest } from '../../core/plugins/lookup';
import { useStoreState } from '../../core/store/bindings';
import { useLayoutConfiguration } from '../../core/theme/useConfiguration';
import type { PipesFeed } from '../../core/types/feed';
import { platformSelect } from '../../core/utils/platform';
import type { UIComponentProps } from '../../screens/river/types';
import { useCellClick } from '../../screens/river/useCellClick';
import { wholeFrame } from '../common/frame';
import { PressableCell } from '../common/PressableCell';
import { useReportOnMount } from '../common/useReportOnMount';
import { groupInfoManifest } from './manifest';

const VERSION = '6.0.1-rc.4';
/**
 * Built once when the module loads, so every render passes the same manifest object.
 */
const manifest = generateManifest({ manifestConfig: groupInfoManifest, version: VERSION });

/** The header of a group. It shows the group's feed as one cell. */
export function GroupInfo(props: UIComponentProps) {
  const { component, groupHasData, onLoadFinished } = props;
  const { styles, rules, localizations } = useLayoutConfiguration(component, manifest);
  // the river waits for this report, even if the header is hidden
  useReportOnMount(onLoadFinished);

  // Only an explicit false hides the header: while `groupHasData` is undefined, it is drawn. The
  // return stands below the hooks, because React needs the same hooks in the same order on every
  // render.
  if (rules.hide_component_if_data_is_empty && groupHasData === false) return null;
  const feed = props.vettoPipesData.data;
  // The override goes into a copy, so the shared feed keeps its own title. Without a feed the item
  // is an empty object, or one with just the title, and never undefined.
  const item = localizations.title_override ? { ...feed, title: localizations.title_override } : (feed ?? {});

  return (
    <View testID={String(component.id)} style={[layout.row, wholeFrame(styles)]}>
      <Header {...props} item={item} />
    </View>
  );
}

type HeaderProps = UIComponentProps & { readonly item: PipesFeed };

/** A header that opens the group's feed when it is pressed. This works only if its cell has a button. */
function PressableHeader({ component, CellRenderer, vettoPipesData, item }: HeaderProps) {
  const onPress = useCellClick({ component, item, vettoPipesData });
  // Any missing step of this lookup counts as no button, which disables the press.
  const hasButton = useStoreState(({ cellStyles }) =>
    Boolean(
      cellStyles[String(component.styles?.cell_plugin_configuration_id)]?.configuration?.styles
        ?.button_element_switch,
    ),
  );

  return (
    <PressableCell
      item={item}
      component={component}
      CellRenderer={CellRenderer}
      disabled={!hasButton}
      style={layout.fill}
      onPress={onPress}
    />
  );
}

const StaticHeader = ({ CellRenderer, item }: HeaderProps) => (
  <View style={layout.fill}>
    <CellRenderer item={item} state="default" />
  </View>
);

/**
 * Picked outside of rendering, so the component type stays the same and React does not mount the
 * header anew.
 */
const Header = platformSelect({ tvos: StaticHeader, android_tv: StaticHeader, default: PressableHeader });

const layout = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  fill: { flex: 1 },
});
