import { HookRenderer } from '../core/hooks/HookRenderer';
import { HandlePlayable } from '../player/core/HandlePlayable';
import { PlayerController } from '../player/core/PlayerController';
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
