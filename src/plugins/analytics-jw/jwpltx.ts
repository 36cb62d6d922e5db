import { DATA_EVENTS, getPlatformData } from './constants';
import { sendData } from './sendData';

type Text = string | null | undefined;

/** The query parameters of a ping. They are sent in the order in which they were first set. */
interface JwPingParameters {
  readonly pss: 1;
  readonly oos?: number;
  readonly sdk?: number;
  readonly aid: Text;
  readonly bun: Text;
  /** The playlist's id. */
  readonly fed: string;
  readonly id: unknown;
  readonly t: unknown;
  readonly oosv: Text;
  readonly av: Text;
  readonly emi: string;
  readonly pli: string;
  readonly ppid: 2;
  readonly oaid: unknown;
  e?: string;
  sa?: number;
  /** The film's length, the number of its parts, and the length of a part. Lengths are in seconds. */
  vd?: number;
  q?: number;
  ti?: number;
  /** The progress in 128ths of the film, or -1 for a stream without a length. */
  pw?: number;
}

const WHOLE = 128;
/** Seconds between the pings of a stream without a length. */
const PERIOD = 20;
const ID_BYTES = 6;

let record: JwPingParameters | undefined;
let lastPeriodicPing = 0;

/** Sends the pings of the current film. `ready` starts a new film. */
export const jwpltx = {
  ready(aid: Text, bun: Text, fed: Text, id: unknown, t: unknown, oosv: Text, av: Text, oaid: unknown): void {
    const code = getPlatformData();
    record = {
      pss: 1,
      ...(code !== undefined && { oos: code, sdk: code }),
      aid,
      bun,
      fed: fed || '-1',
      id,
      t,
      oosv,
      av,
      emi: createId(),
      pli: createId(),
      ppid: 2,
      oaid,
    };
    ping(DATA_EVENTS.setup);
  },

  adImpression: (): void => ping(DATA_EVENTS.impression),

  time(currentTime: number, duration: number): void {
    if (!record) return;
    if (duration < 1) {
      if (!record.pw) {
        Object.assign(record, { vd: 0, q: 0, pw: -1, ti: PERIOD });
        lastPeriodicPing = currentTime;
        ping(DATA_EVENTS.play);
      } else if (currentTime - lastPeriodicPing > PERIOD) {
        lastPeriodicPing = currentTime;
        ping(DATA_EVENTS.quantile);
      }
      return;
    }
    if (record.vd && record.ti && record.q) {
      reach((WHOLE * Math.floor(currentTime / record.ti)) / record.q);
      return;
    }
    const vd = Math.round(duration);
    const q = getQuantiles(duration);
    Object.assign(record, { vd, q, ti: Math.round(vd / q), pw: 0 });
    ping(DATA_EVENTS.play);
  },

  complete: (): void => reach(WHOLE),
};

function reach(progress: number): void {
  if (!record || record.pw === progress) return;
  record.pw = progress;
  ping(DATA_EVENTS.quantile);
}

function ping(event: string): void {
  if (!record) return;
  record.e = event;
  record.sa = Date.now();
  sendData({ ...record });
}

/**
 * [length in seconds, number of parts]: a film shorter than this length is divided into this number of parts.
 */
const QUANTILES = [
  [30, 1],
  [60, 4],
  [180, 8],
  [300, 16],
] as const;

const getQuantiles = (duration: number): number => QUANTILES.find(([limit]) => duration < limit)?.[1] ?? 32;

const createId = (): string =>
  Array.from(getRandomValues(new Uint8Array(ID_BYTES)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

/** Replaces `crypto.getRandomValues`, which native engines lack. One random number fills four bytes. */
function getRandomValues(bytes: Uint8Array): Uint8Array {
  let draw = 0;
  for (let index = 0; index < bytes.length; index += 1) {
    draw = index % 4 === 0 ? Math.floor(Math.random() * 2 ** 32) : draw >>> 8;
    bytes[index] = draw & 0xff;
  }
  return bytes;
}
