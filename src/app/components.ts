/*
 * Gathers the components that are put into the store at the start. DisplayError, HookRenderer and
 * TextInputTv are wrapped by whenDrawn around a dynamic import, so their modules are not static
 * imports here, unlike the other five.
 */
import { whenDrawn } from '../core/late/whenDrawn';
import { HandlePlayable, PlayerController } from '../player/views';
import { ContentScreen } from '../screens/river/ContentScreen';
import { River } from '../screens/river/River';
import { AppContainer } from './AppContainer';

const DisplayError = whenDrawn(async () => (await import('../screens/river/DisplayError')).DisplayError);
const HookRenderer = whenDrawn(async () => (await import('../core/screenHooks/HookRenderer')).HookRenderer);
const TextInputTv = whenDrawn(async () => (await import('../host/views/TextInputTv')).TextInputTv);

/** The components that the app reads from the store by name. */
export const components = {
  AppContainer,
  ContentScreen,
  DisplayError,
  River,
  TextInputTv,
  HookRenderer,
  HandlePlayable,
  PlayerController,
};
