import type { PipesEntry } from '../../core/types/feed';
import {
  IDLE_REASON,
  type MediaStatus,
  PLAYER_STATE,
  type RemoteMediaClient,
} from '../../host/castKit.types';
import { host } from '../../host/host';
import type { playerManager } from '../../player/core/playerManager';
import { SoughtPlace } from '../../player/core/SoughtPlace';
import type { CastingReceiver } from '../../player/core/types';
import { convertExtensionTime, getLoadRequest } from './loadRequest';
import type { CastTexts } from './manifest';

interface Casting {
  readonly client: RemoteMediaClient;
  readonly entry: PipesEntry;
  readonly manager: typeof playerManager;
  readonly texts: CastTexts;
}

/** After a load request, it takes about this long until the device reports the status of the new film. */
const LOAD_MS = 2000;

const FAILED =
  'The media casting was interrupted due to an error, this could be for example if the receiver player could not download media';

/** Plays the entry on the cast device instead of in the app's player. The returned function ends this. */
export function castEntry(casting: Casting): () => void {
  const { client, manager } = casting;
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stopReports: (() => void) | undefined;

  load(casting).then(
    () => {
      if (isOver) return;
      timer = setTimeout(() => {
        const sought = new SoughtPlace();
        manager.registerCastingReceiver(receiverOf(casting, sought));
        stopReports = passReports(client, manager, sought);
      }, LOAD_MS);
    },
    // the status request failed: the app's own player stays in charge
    () => undefined,
  );

  return () => {
    isOver = true;
    clearTimeout(timer);
    manager.unregisterCastingReceiver();
    stopReports?.();
  };
}

async function load({ client, entry, manager }: Casting): Promise<void> {
  const status = await client.getMediaStatus();
  const contentId = String(entry.id);
  const isLoaded = status?.mediaInfo?.contentId === contentId && status.playerState !== PLAYER_STATE.IDLE;
  if (isLoaded) return;

  const resumeTime = Number(entry.extensions?.resumeTime);
  const request = status
    ? getLoadRequest(entry, {
        start: resumeTime,
        duration: convertExtensionTime(entry.extensions?.duration),
      })
    : // a device without a status has not played anything: it continues from the phone's current time
      getLoadRequest(entry, {
        start: manager.getCurrentTime() || resumeTime,
        duration: manager.getDuration(),
      });
  ask(client.loadMedia(request));
}

/** Ignores whether the request succeeded: the device's status updates report this. */
const ask = (request: Promise<unknown>): void => void request.catch(() => undefined);

function receiverOf({ client, manager, texts }: Casting, sought: SoughtPlace): CastingReceiver {
  const seeking = (position: number) => {
    sought.ask(Math.max(0, position)); // a device that is asked for a negative time goes to 0
    manager.onPlayerSeekStart({ nativeEvent: {} });
    ask(client.seek({ position }));
    manager.onPlayerSeekComplete({ nativeEvent: {} });
  };
  const step = (seconds: number) =>
    ask(client.getStreamPosition().then((position) => seeking(sought.from(position ?? 0) + seconds)));
  const stop = () => {
    ask(client.stop());
    manager.invokeHandler('close');
  };

  return {
    play: () => ask(client.play()),
    pause: () => ask(client.pause()),
    seeking,
    rewind: (seconds) => step(-(seconds ?? 0)),
    forward: (seconds) => step(seconds ?? 0),
    close: () =>
      host.dialogs.alert(texts.closeAlertTitle ?? '', texts.closeAlertMessage, [
        { text: texts.closeAlertButtonCancel ?? '', style: 'cancel' },
        { text: texts.closeAlertButtonClose ?? '', style: 'default', onPress: stop },
      ]),
  };
}

/** Passes the device's events to the player, as if they came from the player's own video view. */
function passReports(
  client: RemoteMediaClient,
  manager: typeof playerManager,
  sought: SoughtPlace,
): () => void {
  let playerState: string | null | undefined = PLAYER_STATE.IDLE;
  const followState = (status: MediaStatus | null) => {
    if (status?.playerState === playerState) return;
    playerState = status?.playerState;
    if (playerState === PLAYER_STATE.PLAYING) manager.play();
    else if (playerState === PLAYER_STATE.PAUSED) manager.pause();
    else manager.onVideoBuffer({ nativeEvent: { isBuffering: true } });
  };

  const reportStatus = (status: MediaStatus | null) => {
    followState(status);
    if (status?.playerState === PLAYER_STATE.IDLE && status.idleReason === IDLE_REASON.ERROR) {
      manager.onVideoError({ nativeEvent: new Error(FAILED) });
    }
  };
  const reportStart = (status: MediaStatus | null) => {
    if (!status) return;
    const { streamPosition, mediaInfo } = status;
    manager.onVideoLoad({
      nativeEvent: { currentPosition: streamPosition, duration: mediaInfo?.streamDuration },
    });
  };

  const subscriptions = [
    client.onMediaStatusUpdated(reportStatus),
    client.onMediaPlaybackStarted(reportStart),
    client.onMediaProgressUpdated((currentTime, seekableDuration) => {
      sought.hear(currentTime);
      manager.onVideoProgress({ nativeEvent: { currentTime, seekableDuration } });
    }),
    client.onMediaPlaybackEnded(() => manager.onVideoEnd({ nativeEvent: {} })),
  ];
  let isOver = false;
  // the film may have started or failed before the listeners above were added
  const catchUp = (status: MediaStatus | null) => {
    if (isOver) return;
    reportStatus(status);
    if (status?.playerState === PLAYER_STATE.PLAYING) reportStart(status);
  };
  ask(client.getMediaStatus().then(catchUp));

  return () => {
    isOver = true;
    for (const subscription of subscriptions) subscription.remove();
  };
}
