import { useEffect, useRef } from "react";

/** For late answers: gives a function that says whether the component has gone, and with it its banner. */
export function useHasLeft(): () => boolean {
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);
  return () => hasLeft.current;
}
