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

/** A device that was asked to load takes about this long to answer for the new film. */
const LOAD_MS = 2000;

const FAILED =
  'The media casting was interrupted due to an error, this could be for example if the receiver player could not download media';

/** Plays the entry on the device in the player's place. The answer ends that. */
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
    // a device that doesn't answer is not played on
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
    : // an unused device goes on where the phone is
      getLoadRequest(entry, {
        start: manager.getCurrentTime() || resumeTime,
        duration: manager.getDuration(),
      });
  ask(client.loadMedia(request));
}

/** How it went is told by the device's status. */
const ask = (request: Promise<unknown>): void => void request.catch(() => undefined);

function receiverOf({ client, manager, texts }: Casting, sought: SoughtPlace): CastingReceiver {
  const seeking = (position: number) => {
    sought.ask(Math.max(0, position)); // no device goes back further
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

/** What the device does reaches the player as if its own view had done it. */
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
  // it may have begun, or failed, before anybody listened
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
