import { type ReactNode, useEffect, useState } from "react";
import { Freeze } from "react-freeze";
import { useIsCovered } from "#/platform/navigation/hooks";

/** Longer than the transition, in which the covered screen is still in sight. */
const TRANSITION = 500;

interface Props {
  componentId: string;
  children: ReactNode;
}

/**
 * Stops rendering its content while another screen covers it, and keeps its state and scroll position. What is
 * around it stays live. A screen that starts covered (the tabs that nobody opened yet) isn't built before it shows.
 */
export function FreezeWhileCovered({ componentId, children }: Props) {
  const isCovered = useIsCovered(componentId);
  const [isFrozen, setFrozen] = useState(isCovered);
  if (isFrozen && !isCovered) setFrozen(false);

  useEffect(() => {
    if (!isCovered) return undefined;
    const timer = setTimeout(() => setFrozen(true), TRANSITION);
    return () => clearTimeout(timer);
  }, [isCovered]);

  return <Freeze freeze={isFrozen}>{children}</Freeze>;
}
