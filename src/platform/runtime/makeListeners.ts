/** Everybody who wants to hear of one kind of event. */
export interface Listeners<Event extends unknown[]> {
  /** Returns the remover. */
  add: (listener: (...event: Event) => void) => () => void;
  call: (...event: Event) => void;
}

export function makeListeners<Event extends unknown[] = []>(): Listeners<Event> {
  const listeners = new Set<(...event: Event) => void>();
  return {
    add(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    call(...event) {
      // A listener may remove itself or add others.
      for (const listener of Array.from(listeners)) listener(...event);
    },
  };
}
