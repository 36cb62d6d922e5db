import { createContext } from 'react';
import type { View } from 'react-native';

export interface ViewportEvent {
  readonly offsetX: number;
  readonly offsetY: number;
  /** Size of the list's visible part. */
  readonly width: number;
  readonly height: number;
  /** The list. Items measure their position relative to it. */
  readonly parentHandle: View | null;
  /** True if items may have moved, so that they must measure their position again. */
  readonly shouldMeasureLayout: boolean;
}
type Listener = (event: ViewportEvent) => void;

/** Tells the items of a list which part of the list is visible. */
export class ViewportEvents {
  listeners: readonly Listener[] = [];
  lastEvent: ViewportEvent | null = null;

  constructor(readonly firesLastEventOnAdd = false) {}

  notify = (event: ViewportEvent): void => {
    this.lastEvent = event;
    for (const listener of this.listeners) listener(event);
  };

  addListener(listener: Listener): void {
    if (this.listeners.includes(listener)) return;
    this.listeners = [...this.listeners, listener];
    if (this.firesLastEventOnAdd && this.lastEvent) listener(this.lastEvent);
  }

  removeListener(listener: Listener): void {
    this.listeners = this.listeners.filter((known) => known !== listener);
  }
}

export const ViewportEventContext = createContext<ViewportEvents | undefined>(undefined);
