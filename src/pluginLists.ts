/*
 * Collects the plugin records into lists and merges a given list into the framework's own for the
 * running platform. Many core records appear again in `appPlugins` under a second name. Others,
 * such as `hero` and `sideMenu`, are not in the television list, so a television gets them through
 * `appPlugins` alone. The imports are static: loading this module runs the top-level code of each
 * plugin's entry module, and the one for `analyticsJw` already subscribes to events there. Entry
 * modules should therefore stay small and keep heavy code behind dynamic imports, as
 * `videoPreload` does.
 */
import infoCell from './cells/info';
import powerCell1 from './cells/power/cell1';
import powerCell2 from './cells/power/cell2';
import powerCell3 from './cells/power/cell3';
import televisionCell1 from './cells/tv/cell1';
import televisionCell2 from './cells/tv/cell2';
import televisionCell3 from './cells/tv/cell3';
import emptyGroup from './components/empty-group';
import grid from './components/grid';
import group from './components/group';
import groupInfo from './components/group-info';
import hero from './components/hero';
import horizontalList from './components/horizontal-list';
import list from './components/list';
import videoDetails from './components/video-details';
import webviewComponent from './components/webview';
import { exportPlugin, mergePlugins, renamed } from './core/plugins/registry';
import baseTheme from './core/theme/base';
import type { PluginRecord } from './core/types/plugin';
import { platformSelect } from './core/utils/platform';
import generalProvider from './feeds/v1/providers/general';
import pebbloDsp from './feeds/v1/providers/pebblo';
import bottomTabs from './menus/mobile/bottom-tabs';
import navBar from './menus/mobile/nav-bar';
import sideMenu from './menus/mobile/side-menu';
import screenPickerTV from './menus/tv/screen-picker';
import topMenuBarTV from './menus/tv/top-menu-bar';
import lumenoPlayer from './player/default';
import playNextOverlay from './player/playnext';
import videoPreload from './player/preload';
import analyticsJw from './plugins/analytics-jw';
import bottomSheetAction from './plugins/bottom-sheet';
import castAction from './plugins/cast';
import castNavItem from './plugins/cast-nav-item';
import defaultAppState from './plugins/default-app-state';
import loginFlow from './plugins/login';
import parentalGate from './plugins/parental-gate';
import nativeShare from './plugins/share';
import togglePlugin from './plugins/toggle';
import userAccount from './plugins/user-account';
import firstTimeUserExperienceScreen from './screens/plugins/ftue';
import search from './screens/plugins/search';
import tabs from './screens/plugins/tabs';
import webviewScreen from './screens/plugins/webview';
import continueWatching from './userdata/continue-watching';
import offlineContentButton from './userdata/downloads';
import localFavourites from './userdata/favourites';
import offlineExperience from './userdata/offline';

/** The framework's plugins on every platform. */
export const corePlugins: readonly PluginRecord[] = [
  horizontalList,
  group,
  grid,
  groupInfo,
  generalProvider,
  infoCell,
  baseTheme,
  search,
  defaultAppState,
  localFavourites,
];

/** Further plugins of the framework for phones and tablets. */
export const mobileCorePlugins: readonly PluginRecord[] = [
  offlineExperience,
  bottomTabs,
  hero,
  list,
  sideMenu,
  navBar,
  tabs,
  webviewComponent,
  webviewScreen,
  powerCell1,
  powerCell2,
  powerCell3,
  togglePlugin,
  nativeShare,
  continueWatching,
  videoDetails,
];

/** Further plugins of the framework for televisions and browsers. */
export const tvCorePlugins: readonly PluginRecord[] = [
  televisionCell1,
  televisionCell2,
  televisionCell3,
  topMenuBarTV,
  screenPickerTV,
];

/**
 * This app's own plugins. If a core plugin has the same identifier, the plugin here only adds its component
 * under another name.
 */
export const appPlugins: readonly PluginRecord[] = [
  pebbloDsp,
  emptyGroup,
  videoPreload,
  firstTimeUserExperienceScreen,
  userAccount,
  castAction,
  analyticsJw,
  loginFlow,
  castNavItem,
  bottomSheetAction,
  lumenoPlayer,
  playNextOverlay,
  renamed('horizontalListLm', horizontalList),
  renamed('cell1Mobile', powerCell1),
  renamed('lumenoSideMenu', sideMenu),
  renamed('lumenoTessalineNavbar', navBar),
  renamed('lmSearchScreen', search),
  renamed('lumenoTabs', tabs),
  // reads its values from another plugin configuration than `baseTheme` in the core list
  exportPlugin('defaultTheme', baseTheme.module, 'general', 'default_theme'),
  renamed('groupLm', group),
  renamed('groupInfoLm', groupInfo),
  renamed('gridLm', grid),
  renamed('listLm', list),
  renamed('heroLm', hero),
  renamed('cell3Mobile', powerCell3),
  renamed('cell2Mobile', powerCell2),
  renamed('cellInfoMobile', infoCell),
  renamed('webviewScreenLm', webviewScreen),
  renamed('localStorageFavouritesAction', localFavourites),
  renamed('webviewComponent', webviewComponent),
  parentalGate,
  renamed('lumenoTogglePluginLifecycle', togglePlugin),
  renamed('nativeShareAction', nativeShare),
  offlineContentButton,
  renamed('continueWatching', continueWatching),
  renamed('offlineExperience', offlineExperience),
];

/**
 * The platform is chosen once, when this module loads. `ios` and `android` share the mobile list,
 * and `default` covers the televisions and browsers. The shared plugins come first, followed by
 * those of the device: a phone gets 10 + 16 = 26 core records, a television 10 + 5 = 15. A record
 * added to only one of the device lists is missing from the core of the other, unless `appPlugins`
 * supplies it.
 */
const platformCorePlugins: readonly PluginRecord[] = [
  ...corePlugins,
  ...platformSelect({ ios: mobileCorePlugins, android: mobileCorePlugins, default: tvCorePlugins }),
];

/**
 * The order of the arguments matters: the core list comes first and the added plugins second, the
 * same order that the identifier test uses with `appPlugins`. The caller passes its own list;
 * `appPlugins` is not added here. The core part is already fixed for the running platform, so to
 * examine the other device's set, the exported lists have to be joined by hand, as that test does.
 */
export const mergeWithCorePlugins = (plugins: readonly PluginRecord[]): readonly PluginRecord[] =>
  mergePlugins(platformCorePlugins, plugins);
