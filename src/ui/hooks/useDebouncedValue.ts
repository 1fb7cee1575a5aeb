import { useEffect, useRef, useState } from "react";

interface Options<Value> {
  initialValue: Value;
  /** In milliseconds. */
  wait: number;
}

interface DebouncedValue<Value> {
  nowValue: Value;
  /** Follows `nowValue` once that hasn't changed for `wait` milliseconds. */
  debouncedValue: Value;
  setValue: (value: Value) => void;
}

export function useDebouncedValue<Value>({ initialValue, wait }: Options<Value>): DebouncedValue<Value> {
  const [nowValue, setNowValue] = useState(initialValue);
  const [debouncedValue, setDebouncedValue] = useState(initialValue);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function setValue(value: Value) {
    setNowValue(() => value);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setDebouncedValue(() => value), wait);
  }

  return { nowValue, debouncedValue, setValue };
}
