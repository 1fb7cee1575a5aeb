import { useEffect, useState } from "react";

/**
 * Follows a value that others change, once it has come to rest. A new component's value counts as restless too: what
 * the last one asked for may still be on its way.
 */
export function useExistingValueDebouncer<Value>(value: Value, delay = 500) {
  const [debouncedValue, setDebouncedValue] = useState(value);
  const [settled, setSettled] = useState<{ value: Value }>();

  useEffect(() => {
    const timer = setTimeout(() => {
      setDebouncedValue(() => value);
      setSettled({ value });
    }, delay);
    return () => clearTimeout(timer);
  }, [value, delay]);

  return { debouncedValue, isDebouncing: !settled || settled.value !== value };
}
