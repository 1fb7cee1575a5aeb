import { type ReactNode, startTransition, useEffect, useState } from "react";

/**
 * What stands below the figures is most of what the overview draws, so it comes after them. Not with
 * `useDeferredValue`: it starts anew whenever the screen was covered, and the cards would lose their scroll position and
 * their sheet.
 */
export function AfterFigures({ children }: { children: ReactNode }) {
  const [isNext, setIsNext] = useState(false);
  useEffect(() => startTransition(() => setIsNext(true)), []);
  return isNext && children;
}
