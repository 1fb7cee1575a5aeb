import { createElement, type ReactNode, useEffect, useState } from "react";
import type { Part } from "#/platform/runtime/loadOnce";

/**
 * A component whose code is fetched when it is first shown. It does without React's `lazy`, which keeps what it has
 * held back for an instant away for 300 ms.
 */
export function showWhenLoaded<Props extends object>(
  part: Part<(props: Props) => ReactNode>,
  displayName?: string,
): (props: Props) => ReactNode {
  function WhenLoaded(props: Props) {
    const [component, setComponent] = useState(() => part.code);
    useEffect(() => {
      if (!component) void part.load().then((loaded) => setComponent(() => loaded));
    }, [component]);
    return component ? createElement(component, props) : null;
  }
  return Object.assign(WhenLoaded, { displayName });
}
