import type { Placed, View } from "./View";

/** React Native leaves out what only lays out, and hangs its content in the next native view around it. */
const isNative = ({ type, props }: View): boolean =>
  type !== "RCTView" ||
  props.collapsable === false ||
  props.accessible === true ||
  props.display === "none" ||
  props.overflow === "hidden" ||
  props.pointerEvents === "none" ||
  (props.importantForAccessibility ?? "auto") !== "auto" ||
  (props.opacity ?? 1) !== 1 ||
  typeof props.zIndex === "number" ||
  !!props.transform ||
  !!props.shadowColor ||
  !!props.onTouchStart ||
  !!props.onStartShouldSetResponder ||
  !!props.onStartShouldSetResponderCapture;

function getHolder({ parents }: Placed): Placed | undefined {
  const index = parents.findLastIndex(isNative);
  const view = parents[index];
  return view && { view, parents: parents.slice(0, index) };
}

const getContent = ({ children }: View): View[] =>
  children.flatMap((child) => (isNative(child) ? [child] : [child, ...getContent(child)]));

const getOrder = ({ props }: View) => Number(props.zIndex ?? 0);

/** The tags of what hangs in a native view, from the lowest to the topmost. */
const getLayers = (holder: View): number[] =>
  getContent(holder)
    .toSorted((a, b) => getOrder(a) - getOrder(b))
    .map(({ tag }) => tag);

/**
 * Whether Android takes a view out of the window and puts it back, since a style around or beside it has changed: it hangs
 * in another native view, or lies below one that it lay above. A field then loses the keyboard in the middle of a word, a
 * modal closes for good, and a stack builds its screens anew. `collapsable={false}` on the view that has the style prevents
 * it, or a `zIndex` that stays.
 */
export function isTakenOut(before: Placed, now: Placed): boolean {
  const [oldHolder, holder] = [getHolder(before), getHolder(now)];
  if (!oldHolder || !holder) return oldHolder !== holder;
  if (oldHolder.view.tag !== holder.view.tag) return true;
  const [oldLayers, layers] = [getLayers(oldHolder.view), getLayers(holder.view)];
  const below = oldLayers.slice(0, oldLayers.indexOf(now.view.tag));
  const above = new Set(layers.slice(layers.indexOf(now.view.tag)));
  return below.some((tag) => above.has(tag)) || isTakenOut(oldHolder, holder);
}
