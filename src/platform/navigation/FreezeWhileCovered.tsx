import { type ReactNode, use, useEffect, useState } from "react";
import { useIsCovered, useIsInOtherTab } from "#/platform/navigation/hooks";
import { HostScreenContext } from "#/platform/navigation/HostScreen";
import { Freeze } from "#/platform/runtime/Freeze";

/** Longer than the transition, in which the covered screen is still in sight. */
const TRANSITION = 500;

interface Props {
  componentId: string;
  children: ReactNode;
}

/**
 * Stops rendering its content while another screen covers it, and keeps its state and scroll position. What is
 * around it stays live. In a tab that nobody has opened yet the content isn't even built.
 *
 * When a link opens a screen right at the start, the tab's first screen is covered before anybody has seen it. It runs
 * all the same until it has been seen: it listens for the tap on its tab that leads back to it.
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
