/*
 * Assembles the root component by passing the layout, the offline handler, the interaction wrapper
 * and the shared contexts to createLumenoApp. The layout is chosen once, when the module is
 * evaluated: on a television it sits behind a dynamic import, elsewhere it is the statically
 * imported Layout. Nothing is rendered here; the result is a component that can be passed on as
 * the app's root.
 */
import { LumenoManager } from '../core/bridge/lumenoManager';
import { ContainerContext } from '../core/contexts/ContainerContext';
import { DisplayStateContext } from '../core/contexts/DisplayStateContext';
import { DockedFilmContext } from '../core/contexts/DockedFilmContext';
import { HorizontalScrollContext } from '../core/contexts/HorizontalScrollContext';
import { MenuToggleContext } from '../core/contexts/MenuToggleContext';
import { PlayerContentContext } from '../core/contexts/PlayerContentContext';
import { RiverOffsetContext } from '../core/contexts/RiverOffsetContext';
import { ScreenScrollingContext } from '../core/contexts/ScreenScrollingContext';
import { whenDrawn } from '../core/late/whenDrawn';
import { withInteractionManager } from '../core/navigation/InteractionManager';
import { VettoHookModalContext } from '../core/screenHooks/VettoHookModalContext';
import { isTV } from '../core/utils/platform';
import { VettoPipesEntryContext } from '../feeds/contexts/VettoPipesEntryContext';
import { VettoPipesScreenContext } from '../feeds/contexts/VettoPipesScreenContext';
import { VettoPipesSearchContext } from '../feeds/contexts/VettoPipesSearchContext';
import { OfflineHandler } from '../userdata/offline/OfflineHandler';
import { createLumenoApp } from './createLumenoApp';
import { Layout } from './layout/Layout';

/**
 * The order decides the nesting. createLumenoApp makes the first wrapper the outermost, so the
 * provider of ContainerContext encloses the other eleven, and a provider can read only the
 * contexts listed before it.
 */
const contexts = [
  ContainerContext,
  DisplayStateContext,
  DockedFilmContext,
  HorizontalScrollContext,
  MenuToggleContext,
  PlayerContentContext,
  RiverOffsetContext,
  ScreenScrollingContext,
  VettoHookModalContext,
  VettoPipesEntryContext,
  VettoPipesScreenContext,
  VettoPipesSearchContext,
];

/** The root component of this app. */
export const VettoApp = createLumenoApp({
  Layout: isTV()
    ? whenDrawn(async () => (await import('./layout/TelevisionLayout')).TelevisionLayout)
    : Layout,
  LumenoManager,
  OfflineHandler,
  InteractionManager: withInteractionManager,
  ContextProviders: contexts.map(({ withProvider }) => withProvider),
});
