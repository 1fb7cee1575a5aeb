import { type RefObject, useInsertionEffect, useRef } from "react";

/** The value as it was last drawn, or set since: a busy phone delivers several taps before it draws the first one. */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
