import { type ComponentRef, type ComponentType, type Ref, useImperativeHandle, useRef } from 'react';
import type { PlayerViewHandle, PlayerViewProps } from './PlayerView.types';
import PlayerViewNativeComponent, { Commands } from './PlayerViewNativeComponent';

type View = ComponentRef<typeof PlayerViewNativeComponent>;

/** The view's events come with data of their own; the app reads them as unknown. */
const NativePlayerView = PlayerViewNativeComponent as unknown as ComponentType<
  Omit<PlayerViewProps, 'ref'> & { ref: Ref<View> }
>;

/** The host's own player view. */
export function PlayerView({ ref, ...props }: PlayerViewProps) {
  const view = useRef<View>(null);
  useImperativeHandle(
    ref,
    (): PlayerViewHandle => ({ playerClose: () => view.current && Commands.playerClose(view.current) }),
    [],
  );
  return <NativePlayerView ref={view} {...props} />;
}
