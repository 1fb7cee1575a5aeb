import { type RefObject, useEffect, useState } from "react";
import type { LayoutRectangle, View } from "react-native";
import { useTree } from "#/platform/navigation/hooks";
import { tabViews } from "#/platform/navigation/TabBar";

const measure = (view: View | null | undefined) =>
  new Promise<LayoutRectangle | undefined>((resolve) => {
    if (view) view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
    else resolve(undefined);
  });

/**
 * Where the tab of a stack stands within an overlay of the given size; absent while there is no such tab in sight.
 * It is measured, since the tabs share the bar by the length of their names.
 */
export function useTabFrame(
  stackId: string,
  overlay: RefObject<View | null>,
  { width, height }: { width: number; height: number },
): LayoutRectangle | undefined {
  const tree = useTree();
  const [frame, setFrame] = useState<LayoutRectangle>();

  useEffect(() => {
    if (!width || !height) return undefined;
    let isCurrent = true;
    const view = tree.modals.length === 0 ? tabViews.get(stackId) : undefined;
    void Promise.all([measure(view), measure(overlay.current)]).then(([tab, origin]) => {
      if (isCurrent) setFrame(tab && origin && { ...tab, x: tab.x - origin.x, y: tab.y - origin.y });
    });
    return () => {
      isCurrent = false;
    };
  }, [stackId, overlay, tree, width, height]);

  return frame;
}
