import type { Section } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { playerManager } from '../../player/core/playerManager';
import type { PlayerTimeUpdate } from '../../player/core/types';
import { initializeConfig } from './configuration';
import { continueWatchingLogger as logger } from './continueWatchingLogger';
import { Manager } from './Manager';

/** Seconds between two checkpoints, at least. */
const UPDATE_FREQUENCY = 10;

const PLAYER_LISTENER_EVENTS = {
  PAUSE: 'pause',
  LOAD: 'load',
  TIME_UPDATE: 'timeupdate',
  ENDED: 'ended',
  DID_CLOSE: 'player_did_close',
  SOURCE_CHANGED: 'source_changed',
} as const;

/** One for an entry: a tracker left behind by a start that came to nothing would save everything twice. */
const running = new Map<PipesEntry['id'], TrackedItem>();

/** The entry that the player shows. Hooks may run for another one: before it opens, or to download it. */
let shownId: PipesEntry['id'];
playerManager
  .on('source_changed', ({ item }: { readonly item: PipesEntry }) => {
    shownId = item.id;
  })
  .on('player_did_close', () => {
    shownId = undefined;
  });

/** Follows one playback and decides when its position is kept, and when it is watched to the end. */
export class TrackedItem {
  /** The checkpoint: where the next playback begins. */
  private resumeTime: number;
  private progress: number;
  private isCompleted = false;
  private isLive = false;
  private duration: number | undefined;
  private currentTime: number | undefined;

  private readonly minimum: number;
  private readonly updateFrequency: number;
  /** Seconds from the end. */
  private readonly completionThreshold: number;
  private readonly manager = Manager.getInstance();

  constructor(
    private item: PipesEntry,
    configuration: unknown,
  ) {
    const known = this.manager.getItem(item)?.extensions;
    this.resumeTime = (known?.resumeTime as number | undefined) ?? 0;
    this.progress = (known?.progress as number | undefined) ?? 0;
    this.minimum = Number(initializeConfig(configuration).minimum_auto_resume_content_duration);

    // these two as they were published: the manifest's values don't stand in for them
    const given = configuration as Section | null | undefined;
    this.updateFrequency = Math.max(Number(given?.update_frequency) || 0, UPDATE_FREQUENCY);
    this.completionThreshold =
      Number(item.extensions?.auto_resume_completion_threshold) ||
      Number(given?.auto_resume_completion_threshold) ||
      0;
  }

  track(): void {
    running.get(this.item.id)?.removeListeners();
    running.set(this.item.id, this);
    for (const [event, handler] of this.handlers) playerManager.on(event, handler);
  }

  removeListeners = (): void => {
    running.delete(this.item.id);
    for (const [event, handler] of this.handlers) playerManager.removeHandler(event, handler);
  };

  /** The entry with its checkpoint. */
  getPayload = (): PipesEntry => {
    const { item, resumeTime, progress } = this;
    const resumeData = { resumeLastUpdate: new Date().toISOString(), resumeTime, progress };
    return { ...item, extensions: { ...item.extensions, ...resumeData } };
  };

  private setDuration = (event?: { readonly nativeEvent?: { readonly duration?: number } }): void => {
    this.duration = playerManager.getDuration() ?? event?.nativeEvent?.duration;
  };

  private reportProgress = ({ currentTime, duration }: PlayerTimeUpdate): void => {
    if (duration !== undefined && duration !== null) {
      this.isLive = duration === 0;
      this.duration = duration;
    }
    this.progress = currentTime / (this.duration ?? Number.NaN);
    if (this.shouldTrack(currentTime)) this.moveCheckpoint(currentTime, this.duration ?? 0);
    this.currentTime = currentTime;
  };

  /** A step back lowers the checkpoint, and is kept only with the next one. */
  private moveCheckpoint(currentTime: number, duration: number): void {
    this.resumeTime = Math.min(this.resumeTime, currentTime);
    if (currentTime > duration - this.completionThreshold) {
      this.resumeTime = currentTime;
      this.complete();
    } else if (currentTime > this.resumeTime + this.updateFrequency) {
      this.resumeTime = currentTime;
      this.updateTrackingInfo('timeupdate');
    }
  }

  private shouldTrack(time: number | undefined): boolean {
    const { duration = 0, minimum, isCompleted } = this;
    return !isCompleted && duration > minimum && (time ?? 0) > minimum;
  }

  private updateTrackingInfo(eventType: string): void {
    const payload = this.getPayload();
    if (this.isLive) {
      this.log('Video is live, not tracking info', '', { event: eventType, payload });
      return;
    }
    this.log('Video update tracking info', `, progress: ${this.progress}`, { event: eventType, payload });
    void this.manager.setItem(payload, eventType);
  }

  private complete = (): void => {
    if (this.isCompleted) return;
    this.isCompleted = true;
    if (this.isLive) {
      this.log('Completed Video is live, not tracking info');
      return;
    }
    this.log('Video complete, remove tracking info', `, progress: ${this.progress}`);
    void this.manager.removeItem(this.getPayload());
  };

  private pause = (): void => {
    if (this.shouldTrack(this.currentTime)) this.updateTrackingInfo('pause');
    this.log('Video Paused, update tracking info if needed', `, isCompleted: ${this.isCompleted}`);
  };

  private close = (): void => {
    if (this.shouldTrack(this.currentTime)) this.updateTrackingInfo('close');
    const state = `, progress: ${this.progress},  isCompleted: ${this.isCompleted}`;
    this.log('Video closed, update tracking info if needed', state);
    this.removeListeners();
  };

  /** The player tells which entry it really plays. */
  private sourceChanged = ({ item }: { readonly item: PipesEntry }): void => {
    if (item.id === this.item.id) this.item = item;
    else this.close();
  };

  private readonly handlers = [
    [PLAYER_LISTENER_EVENTS.PAUSE, this.ifOwn(this.pause)],
    [PLAYER_LISTENER_EVENTS.LOAD, this.ifOwn(this.setDuration)],
    [PLAYER_LISTENER_EVENTS.TIME_UPDATE, this.ifOwn(this.reportProgress)],
    [PLAYER_LISTENER_EVENTS.ENDED, this.ifOwn(this.complete)],
    [PLAYER_LISTENER_EVENTS.DID_CLOSE, this.close],
    [PLAYER_LISTENER_EVENTS.SOURCE_CHANGED, this.sourceChanged],
  ] as const;

  /** Leaves out what another entry's playback tells. */
  private ifOwn<Event>(handler: (event: Event) => void) {
    return (event: Event) => {
      if (shownId === undefined || shownId === this.item.id) handler(event);
    };
  }

  private log(message: string, state = '', more: object = {}): void {
    const { item, isCompleted, currentTime, duration, progress } = this;
    const data = { isCompleted, currentTime, duration, progress, ...more };
    logger.log({ message: `${message} ${item.id}: ${item.title}${state}`, data });
  }
}
