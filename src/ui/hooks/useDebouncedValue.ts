import { useEffect, useRef, useState } from "react";

interface Options<Value> {
  initialValue: Value;
  /** In milliseconds. */
  wait: number;
}

type EventName = "change" | "debounced";

/** "change" comes with every new value, "debounced" once they have come to rest. */
interface ValueEvents {
  /** Returns the remover. */
  on: (name: EventName, listener: () => void) => () => void;
}

interface DebouncedValue<Value> {
  nowValue: Value;
  /** The value once it has stayed the same for the time to wait. */
  debouncedValue: Value;
  setValue: (value: Value) => void;
  eventEmitter: ValueEvents;
}

export function useDebouncedValue<Value>({ initialValue, wait }: Options<Value>): DebouncedValue<Value> {
  const [nowValue, setNowValue] = useState(initialValue);
  const [debouncedValue, setDebouncedValue] = useState(initialValue);
  const [events] = useState(makeEvents);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function setValue(value: Value) {
    setNowValue(() => value);
    events.emit("change");
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      setDebouncedValue(() => value);
      events.emit("debounced");
    }, wait);
  }

  return { nowValue, debouncedValue, setValue, eventEmitter: events };
}

function makeEvents() {
  const listeners = { change: new Set<() => void>(), debounced: new Set<() => void>() };
  return {
    on: (name: EventName, listener: () => void) => {
      listeners[name].add(listener);
      return () => {
        listeners[name].delete(listener);
      };
    },
    emit: (name: EventName) => {
      for (const listener of listeners[name]) listener();
    },
  };
}
