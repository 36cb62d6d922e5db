import { createContext } from 'react';
import type { View } from 'react-native';

export interface ViewportEvent {
  readonly offsetX: number;
  readonly offsetY: number;
  /** Size of the list's visible part. */
  readonly width: number;
  readonly height: number;
  /** The list, against which items measure where they stand. */
  readonly parentHandle: View | null;
  /** Items may have moved since they measured themselves. */
  readonly shouldMeasureLayout: boolean;
}
type Listener = (event: ViewportEvent) => void;

/** Tells a list's items what part of it is visible. */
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
