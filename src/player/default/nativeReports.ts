import { AD_EVENT, GENERAL_EVENT, PLAYBACK_EVENT, QOS_EVENT } from '../../core/analytics/playerEvents';
import type { PlayerViewEventName } from '../../host/views/PlayerView.types';
import type { PlayerStateSnapshot } from '../core/types';

interface Report {
  readonly state?: Partial<PlayerStateSnapshot>;
  readonly analytics: string;
}

/** Events of the player view that only change the player's state and are sent to analytics. */
export const NATIVE_REPORTS = {
  onPlayerSessionStart: { analytics: GENERAL_EVENT.session_start },
  onPlayerSessionEnd: { analytics: GENERAL_EVENT.session_end },
  onBufferStart: { analytics: PLAYBACK_EVENT.buffer_start, state: { buffering: true } },
  onBufferComplete: { analytics: PLAYBACK_EVENT.buffer_complete, state: { buffering: false } },
  onPlayerSeekStart: { analytics: PLAYBACK_EVENT.seek_start },
  onPlayerSeekComplete: { analytics: PLAYBACK_EVENT.seek_complete, state: { buffering: false } },
  onPlayerNext: { analytics: PLAYBACK_EVENT.next },
  onPlayerPrevious: { analytics: PLAYBACK_EVENT.previous },
  onPlayerStop: { analytics: PLAYBACK_EVENT.stop },
  onBitRateChange: { analytics: QOS_EVENT.bitrate_changed },
  onAdBegin: { analytics: AD_EVENT.ad_start, state: { isAd: true } },
  onAdBreakBegin: { analytics: AD_EVENT.ad_break_start, state: { isAd: true } },
  onAdBreakEnd: { analytics: AD_EVENT.ad_break_completed, state: { isAd: false } },
  onAdEnd: { analytics: AD_EVENT.ad_complete, state: { isAd: false } },
  onAdError: { analytics: AD_EVENT.ad_error, state: { isAd: false } },
  onAdRequest: { analytics: AD_EVENT.ad_request },
  onAdClicked: { analytics: AD_EVENT.ad_clicked },
} as const satisfies Partial<Record<PlayerViewEventName, Report>>;

export const reportOf = (name: keyof typeof NATIVE_REPORTS): Report => NATIVE_REPORTS[name];
