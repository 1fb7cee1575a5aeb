import { useEffect } from "react";
import { emitNavigationEvent } from "#/platform/navigation/events";
import { useIsCovered } from "#/platform/navigation/hooks";

interface Props {
  componentId: string;
  componentName: string;
}

/** Reports when a screen comes into sight and when it leaves it. Put it after the content, which must listen first. */
export function Appearance({ componentId, componentName }: Props) {
  const isCovered = useIsCovered(componentId);
  useEffect(() => {
    if (isCovered) return undefined;
    const event = { componentId, componentName };
    emitNavigationEvent("componentDidAppear", event);
    return () => emitNavigationEvent("componentDidDisappear", event);
  }, [componentId, componentName, isCovered]);
  return null;
}
