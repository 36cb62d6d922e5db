/*
 * Turns player events and time updates into calls to `jwpltx`. Events arrive through
 * `handleEvent`, directly or by way of `sendEvent`, and `postEvent` looks up what to do for each
 * name. When a player is presented, missing settings are first read from the session, then the
 * user's identifier, and then `ready` is called. One shared instance holds the settings and the ad
 * flag, which stops time updates during an ad.
 */
import { AD_EVENT, GENERAL_EVENT, PLAYBACK_EVENT } from '../../core/analytics/playerEvents';
import type { PlayerTimeUpdate } from '../../player/core/types';
import { NAMESPACE } from './constants';
import { jwpltx } from './jwpltx';
import { log_error, log_verbose, log_warning } from './pingsLogger';
import { getFromSession, getFromStorage } from './settings';

/** A posted analytics event, as the host sends it back to the app. */
export interface NativeEvent {
  readonly event?: string;
  readonly data?: {
    readonly media_id?: unknown;
    readonly name?: unknown;
    readonly analyticsCustomProperties?: { readonly playlistId?: string };
  };
}

interface Settings {
  readonly token?: string;
  readonly user_identity_storage_key?: string;
}

type Setting = string | undefined;

/** Reports playback to the player's analytics service. */
class JwAnalyticsPlugin {
  isPlayingAd = false;
  token: Setting;
  domainName: Setting;
  /** `oosv` is the version of the operating system, `av` the version of the app. */
  oosv: Setting;
  av: Setting;
  /** Where the user's identifier is stored: "namespace.key", or only a key. */
  storageKey: Setting;
  oaid: unknown;
  oaid_getter: (() => unknown) | undefined = () => undefined;

  /**
   * An arrow function in a field, like the other handlers that are passed around: `index.ts` takes
   * them off the instance, and a normal method would lose `this`.
   */
  initialize = (settings?: Settings): void => {
    if (!settings) return;
    this.token = settings.token;
    this.storageKey = settings.user_identity_storage_key;
  };

  getOaid(): (() => Promise<unknown>) | undefined {
    if (!this.storageKey) return undefined;
    // "profile.id" reads the key "id" in the namespace "profile"; "id" alone reads that key
    // without a namespace.
    const [first = '', second] = this.storageKey.split('.');
    return () => (second === undefined ? getFromStorage(first) : getFromStorage(second, first));
  }

  sendEvent = (event: string, data: NativeEvent['data']): void => this.handleEvent({ event, data });

  handleEvent = ({ event, data }: NativeEvent): void => {
    if (!event || !data) {
      log_warning('handleEvent: was passed empty native event, skipping');
      return;
    }
    log_verbose(`handleEvent: recieved event: ${event}`, data);
    void this.postEvent({ event, data });
  };

  async initAppDataIfNeeded(): Promise<void> {
    // If a value is still missing, the reading is tried again the next time a player is presented.
    if (this.token && this.domainName && this.oosv && this.av && this.storageKey) return;
    try {
      // `||=` keeps a value that is already set, so settings given to `initialize` win over the
      // session and are not read again.
      this.token ||= await getFromSession('token', NAMESPACE);
      this.storageKey ||= await getFromSession('user_identity_storage_key', NAMESPACE);
      this.domainName ||= await getFromSession('bundleIdentifier');
      this.oosv ||= await getFromSession('osVersion');
      this.av ||= await getFromSession('version_name');
      this.oaid_getter = this.getOaid();
    } catch (error) {
      log_error((error as Error).message);
    }
  }

  async postEvent({ event = '', data = {} }: NativeEvent): Promise<void> {
    // Also used for a failed ad; otherwise the flag would stay set and the film's progress would
    // no longer be reported.
    const endAd = () => {
      this.isPlayingAd = false;
    };
    const effects: Readonly<Record<string, () => unknown>> = {
      [GENERAL_EVENT.player_presented]: () => this.present(data),
      [AD_EVENT.ad_start]: () => {
        this.isPlayingAd = true;
        jwpltx.adImpression();
      },
      [AD_EVENT.ad_complete]: endAd,
      [AD_EVENT.ad_error]: endAd,
      [PLAYBACK_EVENT.complete]: jwpltx.complete,
    };
    try {
      // An event without an entry in the table does nothing. Awaiting here lets the `catch` also
      // handle a rejection from `present`, since `handleEvent` does not wait for the result.
      await effects[event]?.();
    } catch (error) {
      const { message } = error as Error;
      log_error(`postEvent: trying to send event: ${event} error: ${message}`, { data });
    }
  }

  onTimeUpdate = ({ currentTime, duration = 0 }: PlayerTimeUpdate): void => {
    // A missing duration counts as 0 and is not reported.
    if (!this.isPlayingAd && duration > 0) jwpltx.time(currentTime, duration);
  };

  private async present({ analyticsCustomProperties, media_id, name }: NonNullable<NativeEvent['data']>) {
    await this.initAppDataIfNeeded();
    // Must follow the initialization, which replaces `oaid_getter` once the storage key is known.
    this.oaid = await this.oaid_getter?.();
    const { token, domainName, oosv, av, oaid } = this;
    jwpltx.ready(token, domainName, analyticsCustomProperties?.playlistId, media_id, name, oosv, av, oaid);
  }
}

export const jwAnalyticsPlugin = new JwAnalyticsPlugin();
