import { createElement, type ReactNode, useEffect, useState } from "react";
import type { Part } from "#/platform/runtime/loadOnce";

/**
 * A component whose code is fetched when it is first shown. React's `lazy` would be slower: what had to wait for its
 * code, however briefly, React shows 300 ms later.
 */
export function showWhenLoaded<Props extends object>(
  part: Part<(props: Props) => ReactNode>,
  displayName?: string,
  Waiting?: (props: Props) => ReactNode,
): (props: Props) => ReactNode {
  function WhenLoaded(props: Props) {
    const [component, setComponent] = useState(() => part.code);
    useEffect(() => {
      if (!component) void part.load().then((loaded) => setComponent(() => loaded));
    }, [component]);
    if (component) return createElement(component, props);
    return Waiting ? createElement(Waiting, props) : null;
  }
  return Object.assign(WhenLoaded, { displayName });
}
