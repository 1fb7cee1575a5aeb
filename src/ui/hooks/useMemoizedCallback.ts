import { useState } from "react";
import { useLatest } from "#/ui/hooks/useLatest";

/** A function that stays the same for the component's life and always runs the latest one given. */
export function useMemoizedCallback<Arguments extends unknown[], Result>(
  callback: (...args: Arguments) => Result,
): (...args: Arguments) => Result {
  const latestRef = useLatest(callback);
  const [stable] = useState(
    () =>
      (...args: Arguments) =>
        latestRef.current(...args),
  );
  return stable;
}
