import type { Section } from '../../core/types/configuration';
import type { PipesEntry } from '../../core/types/feed';
import { playerManager } from '../../player/core/playerManager';
import type { PlayerTimeUpdate } from '../../player/core/types';
import { initializeConfig } from './configuration';
import { continueWatchingLogger as logger } from './continueWatchingLogger';
import { Manager } from './Manager';

/** The minimum time between two checkpoints, in seconds. */
const UPDATE_FREQUENCY = 10;

const PLAYER_LISTENER_EVENTS = {
  PAUSE: 'pause',
  LOAD: 'load',
  TIME_UPDATE: 'timeupdate',
  ENDED: 'ended',
  DID_CLOSE: 'player_did_close',
  SOURCE_CHANGED: 'source_changed',
} as const;

/**
 * The active tracker of every entry. An older tracker, left over when the player failed to open, is removed:
 * it would save every position a second time.
 */
const running = new Map<PipesEntry['id'], TrackedItem>();

/** The entry in the player. Entries that are about to open or are being downloaded may have trackers too. */
let shownId: PipesEntry['id'];
playerManager
  .on('source_changed', ({ item }: { readonly item: PipesEntry }) => {
    shownId = item.id;
  })
  .on('player_did_close', () => {
    shownId = undefined;
  });

/** Follows an entry's playback. Decides when to save its position, and when it is watched to the end. */
export class TrackedItem {
  /** The checkpoint: the position in seconds where the next playback starts. */
  private resumeTime: number;
  private progress: number;
  private isCompleted = false;
  private isLive = false;
  private duration: number | undefined;
  private currentTime: number | undefined;

  private readonly minimum: number;
  private readonly updateFrequency: number;
  /** The entry counts as watched when fewer seconds than this are left. */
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

    // these two settings are read as published, without the manifest's default values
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

  /** Returns the entry with the checkpoint in its extensions. */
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

  /** Seeking back lowers the checkpoint, but the lower value is saved only with the next regular save. */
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

  /** Takes over the entry as the player reports it, or stops tracking if the player plays another entry. */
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

  /** Ignores events that belong to the playback of another entry. */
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
