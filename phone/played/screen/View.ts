/** A native view, as React's renderer describes it. A change makes a copy with the same tag. */
export interface View {
  tag: number;
  /** "RCTView", "RCTText", "AndroidTextInput"... */
  type: string;
  /** With those of its style among them. */
  props: Record<string, unknown>;
  children: View[];
  /** React's own record of it, which events name as their target. */
  handle: unknown;
}

/** A view with those around it, the outermost first. */
export interface Placed {
  view: View;
  parents: View[];
}

export const isField = ({ type }: View): boolean => type === "AndroidTextInput";

export const isText = ({ type }: View): boolean => type === "RCTText" || type === "RCTVirtualText";

export const isModal = ({ type }: View): boolean => type === "RCTModalHostView";

export const isStack = ({ type }: View): boolean => type === "RNSScreenStack";

const getText = ({ type, props, children }: View): string =>
  type === "RCTRawText" ? String(props.text) : children.map(getText).join("");

/** What a person reads on it, and what a screen reader calls it. */
export const getNames = (view: View): string[] =>
  [isText(view) && getText(view), view.props.accessibilityLabel, view.props.placeholder, view.props.text]
    .filter((name) => typeof name === "string")
    .filter((name) => name !== "" && view.type !== "RCTRawText")
    .map((name) => name.replace(/\s+/g, " ").trim());

export const isDisabled = ({ view, parents }: Placed): boolean =>
  [...parents, view].some(({ props }) => Object(props.accessibilityState).disabled === true);

/** In the order of drawing, without those that `skips` names and all that they hold. */
export function flatten(views: View[], skips?: (placed: Placed) => boolean, parents: View[] = []): Placed[] {
  return views.flatMap((view) => {
    const placed = { view, parents };
    return skips?.(placed) ? [] : [placed, ...flatten(view.children, skips, [...parents, view])];
  });
}
