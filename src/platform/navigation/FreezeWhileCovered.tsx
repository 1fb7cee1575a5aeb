import { type ReactNode, use, useEffect, useState } from "react";
import { Freeze } from "react-freeze";
import { useIsCovered, useIsInOtherTab } from "#/platform/navigation/hooks";
import { HostScreenContext } from "#/platform/navigation/HostScreen";

/** Longer than the transition, in which the covered screen is still in sight. */
const TRANSITION = 500;

interface Props {
  componentId: string;
  children: ReactNode;
}

/**
 * Stops rendering its content while another screen covers it, and keeps its state and scroll position. What is
 * around it stays live. The tabs that nobody opened yet aren't built. A screen that a link has covered from the start
 * is, and runs until it was seen: its code and data come when they come, and its listeners must exist.
 */
export function FreezeWhileCovered({ componentId, children }: Props) {
  // A title component may have an id of its own, and shares the fate of its screen.
  const screenId = use(HostScreenContext) ?? componentId;
  const isCovered = useIsCovered(screenId);
  const isInOtherTab = useIsInOtherTab(screenId);
  const [wasSeen, setSeen] = useState(!isCovered);
  if (!wasSeen && !isCovered) setSeen(true);

  const mayRest = wasSeen ? isCovered : isInOtherTab;
  const [isFrozen, setFrozen] = useState(mayRest);
  if (isFrozen && !mayRest) setFrozen(false);

  useEffect(() => {
    if (!mayRest) return undefined;
    const timer = setTimeout(() => setFrozen(true), TRANSITION);
    return () => clearTimeout(timer);
  }, [mayRest]);

  return <Freeze freeze={isFrozen}>{children}</Freeze>;
}
