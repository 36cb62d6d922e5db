/**
 * Describes casting as the app sees it: the states of a connection, a session with its device, and
 * the media played there. A session carries the client, which takes a load request and then
 * reports a status through its listeners. Each listener stays registered until `remove` is called
 * on the subscription it returned.
 */
export const CAST_STATE = {
  NO_DEVICES_AVAILABLE: 'noDevicesAvailable',
  NOT_CONNECTED: 'notConnected',
  CONNECTING: 'connecting',
  CONNECTED: 'connected',
} as const;
/**
 * Derived from the values above, so a new entry there extends this type as well.
 */
export type CastState = (typeof CAST_STATE)[keyof typeof CAST_STATE];

export interface CastDevice {
  readonly deviceId: string;
  readonly friendlyName: string;
}

export interface CastSession {
  readonly client: RemoteMediaClient;
  /**
   * Can resolve with null, so holding a session does not guarantee a known device.
   */
  getCastDevice(): Promise<CastDevice | null>;
}

interface Subscription {
  remove(): void;
}

/** Controls the media on the connected cast device, and reports its state. */
export interface RemoteMediaClient {
  /** Resolves with null until media has been loaded. */
  getMediaStatus(): Promise<MediaStatus | null>;
  getStreamPosition(): Promise<number | null>;
  loadMedia(request: MediaLoadRequest): Promise<unknown>;
  play(): Promise<unknown>;
  pause(): Promise<unknown>;
  seek(to: { readonly position: number }): Promise<unknown>;
  stop(): Promise<unknown>;
  onMediaStatusUpdated(listener: (status: MediaStatus | null) => void): Subscription;
  onMediaPlaybackStarted(listener: (status: MediaStatus | null) => void): Subscription;
  onMediaPlaybackEnded(listener: (status: MediaStatus | null) => void): Subscription;
  /**
   * Passes two plain numbers instead of a status, so this listener learns nothing about the
   * player's state.
   */
  onMediaProgressUpdated(listener: (position: number, duration: number) => void): Subscription;
}

/**
 * `MediaStatus.playerState` is typed as any string or null, so code that compares it with these
 * values must also cope with others.
 */
export const PLAYER_STATE = {
  IDLE: 'idle',
  LOADING: 'loading',
  BUFFERING: 'buffering',
  PLAYING: 'playing',
  PAUSED: 'paused',
} as const;

export const IDLE_REASON = { ERROR: 'error', FINISHED: 'finished', CANCELLED: 'cancelled' } as const;

export interface MediaStatus {
  readonly playerState: string | null;
  readonly idleReason?: string | null;
  /** In seconds. */
  readonly streamPosition: number;
  /**
   * The object and both of its fields can be missing, so check each before use.
   */
  readonly mediaInfo?: Partial<Pick<MediaInfo, 'contentId' | 'streamDuration'>> | null;
}

/** Times are in seconds. */
export interface MediaLoadRequest {
  readonly autoplay: boolean;
  readonly startTime: number;
  readonly mediaInfo: MediaInfo;
  readonly customData?: object;
}

export interface MediaInfo {
  readonly contentId: string;
  readonly contentUrl: string;
  readonly contentType?: string;
  readonly streamType: 'live' | 'buffered';
  /**
   * Not tied to `streamType`: a buffered stream may lack it too.
   */
  readonly streamDuration?: number;
  readonly metadata: {
    readonly type: 'generic';
    readonly title?: string;
    readonly subtitle?: string;
    readonly images: { readonly url: string }[];
  };
}
