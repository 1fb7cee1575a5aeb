type Listener = (...values: unknown[]) => void;

const listeners = new WeakMap<object, Map<string, Set<Listener>>>();

function getListeners(emitter: object, event: string): Set<Listener> {
  const byEvent = listeners.get(emitter) ?? new Map<string, Set<Listener>>();
  const ofEvent = byEvent.get(event) ?? new Set();
  listeners.set(emitter, byEvent.set(event, ofEvent));
  return ofEvent;
}

// The classes that Expo's own core provides, and of which its modules are made.

export class EventEmitter {
  addListener(event: string, listener: Listener) {
    getListeners(this, event).add(listener);
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    getListeners(this, event).delete(listener);
  }
  removeAllListeners(event: string) {
    getListeners(this, event).clear();
  }
  emit(event: string, ...values: unknown[]) {
    for (const listener of getListeners(this, event)) listener(...values);
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}

export class SharedRef extends SharedObject {}

export class NativeModule extends EventEmitter {}
