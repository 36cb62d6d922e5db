import { HookRenderer } from '../core/hooks/HookRenderer';
import { whenDrawn } from '../core/plugins/whenDrawn';
import { HandlePlayable, PlayerController } from '../player/loadedViews';
import { ContentScreen } from '../screens/river/ContentScreen';
import { DisplayError } from '../screens/river/DisplayError';
import { River } from '../screens/river/River';
import { AppContainer } from './AppContainer';

const TextInputTv = whenDrawn(async () => (await import('../screens/river/TextInputTv')).TextInputTv);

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
