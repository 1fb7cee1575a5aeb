import { useEffect, useState } from "react";

/**
 * Follows a value once it hasn't changed for the delay, in milliseconds. For that long it also counts as changing after
 * mounting: a list that has just appeared shouldn't say at once that it is empty.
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
