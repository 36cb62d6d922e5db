import { HookRenderer } from '../core/hooks/HookRenderer';
import { HandlePlayable, PlayerController } from '../player/loadedViews';
import { ContentScreen } from '../screens/river/ContentScreen';
import { DisplayError } from '../screens/river/DisplayError';
import { River } from '../screens/river/River';
import { TextInputTv } from '../screens/river/TextInputTv';
import { AppContainer } from './AppContainer';

/** The components that the tree looks up by name. */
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
