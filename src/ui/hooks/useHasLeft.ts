import { useEffect, useRef } from "react";

/** For answers that come late: gives the function that says whether the component is gone, and its banner with it. */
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
