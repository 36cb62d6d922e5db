// The polyfills of src/host/browser/polyfills.ts. That file uses `require`, which works only in a build.
import 'core-js/es/array';
import 'core-js/es/object/has-own';
import 'core-js/es/string/at';
import type { LogRecord } from '../../src/host/contract';
import { host } from '../../src/host/host';
import { poseEdges } from './phoneEdges';
import { type PosedCast, posedCast, posedCastKit } from './posedCast';
import { setNetwork } from './posedNetwork';
import type { PosedNetwork } from './poses';

export interface Report {
  readonly number: number;
  readonly kind: 'event' | 'analytics' | 'log';
  readonly name: string;
  readonly data?: unknown;
  readonly level?: LogRecord['level'];
}

/** Controls the device that the browser poses as. Used by the frame around the app, by tests and by hand. */
export interface PosedDevice {
  /** All events, analytics and log records that the app has sent to its host so far. */
  readonly reports: readonly Report[];
  onReport(listener: (report: Report) => void): void;
  setNetwork(type: PosedNetwork): void;
  setForeground(isInForeground: boolean): void;
  openLink(url: string): void;
  pressBack(): void;
  readonly cast: PosedCast;
}

declare global {
  interface Window {
    posedDevice?: PosedDevice;
    /** Set by the frame around the app, and called with the device before the app starts. */
    attachDevice?: (device: PosedDevice) => void;
  }
}

const reports: Report[] = [];
const listeners = new Set<(report: Report) => void>();

function report(told: Omit<Report, 'number'>): void {
  const entry = { number: reports.length, ...told };
  reports.push(entry);
  for (const listener of listeners) listener(entry);
}

const device: PosedDevice = {
  reports,
  onReport: (listener) => void listeners.add(listener),
  setNetwork,
  setForeground: (isInForeground) => {
    const value = isInForeground ? 'visible' : 'hidden';
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  },
  openLink: (url) => void dispatchEvent(new CustomEvent('handleOpenUrl', { detail: { url } })),
  pressBack: () =>
    void document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true })),
  cast: posedCast,
};

addEventListener('lumenoEvent', ({ detail }: CustomEventInit) =>
  report({ kind: 'event', name: detail.name, data: detail.payload }),
);
addEventListener('openURL', ({ detail }: CustomEventInit) =>
  report({ kind: 'event', name: 'openURL', data: detail }),
);
addEventListener('analyticsEvent', ({ detail }: CustomEventInit) =>
  report({ kind: 'analytics', name: detail.name, data: detail.properties }),
);
host.log = ({ level, category, subsystem, message, data, exception }) => {
  const details = [data, exception].filter((detail) => detail !== undefined);
  console[level === 'warning' ? 'warn' : level](`[${category}/${subsystem}] ${message}`, ...details);
  const reason = exception instanceof Error ? exception.message : exception;
  report({ kind: 'log', name: message, level, data: reason ? { data, exception: reason } : data });
};

host.castKit = posedCastKit;
poseEdges();
window.posedDevice = device;
if (parent !== window) parent.attachDevice?.(device);
