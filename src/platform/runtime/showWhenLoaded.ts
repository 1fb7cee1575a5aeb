import { createElement, type ReactNode, useEffect, useEffectEvent, useState } from "react";
import type { Part } from "#/platform/runtime/loadOnce";

/**
 * A component whose code is fetched when it is first shown. React's `lazy` would be slower: what had to wait for its
 * code, however briefly, React shows 300 ms later.
 */
export function showWhenLoaded<Props extends object>(
  part: Part<(props: Props) => ReactNode>,
  displayName?: string,
  Waiting?: (props: Props) => ReactNode,
  isAwaited?: (props: Props) => boolean,
): (props: Props) => ReactNode {
  function WhenLoaded(props: Props) {
    const [component, setComponent] = useState(() => part.code);
    const load = useEffectEvent(() => part.load(isAwaited && (() => isAwaited(props))));
    useEffect(() => {
      if (!component) void load().then((loaded) => setComponent(() => loaded));
    }, [component]);
    if (component) return createElement(component, props);
    return Waiting ? createElement(Waiting, props) : null;
  }
  return Object.assign(WhenLoaded, { displayName });
}
