import { useEffect, useState } from "react";

const PATIENCE = 2000;

/** True until `isPending` first ends, and for two seconds at most. */
export function useBriefWait(isPending: boolean): boolean {
  const [isOver, setOver] = useState(!isPending);
  if (!isOver && !isPending) setOver(true);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return !isOver;
}
