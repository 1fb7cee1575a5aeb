import { type ReactNode, useEffect, useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useScreenName } from "#/platform/navigation/hooks";
import { announce, isUntouched, returnFocus } from "#/platform/navigation/keepFocus";
import type { Card } from "./Cards.tsx";

interface Props {
  cards: readonly Card[];
  onClosed: (id: string) => void;
}

/** A pile of screens. Those below keep their state, but neither eyes, keyboard nor screen readers reach them. */
export function Cards({ cards }: Props) {
  const lastOpaque = cards.findLastIndex(({ modal }) => modal?.presentation !== "transparent");
  return (
    <View style={styles.fill}>
      {cards.map(({ id, content }, index) => (
        <CardView
          key={id}
          id={id}
          isFirst={index === 0}
          isShown={index >= lastOpaque}
          isTop={index === cards.length - 1}
        >
          {content}
        </CardView>
      ))}
    </View>
  );
}

interface CardProps {
  id: string;
  isFirst: boolean;
  isShown: boolean;
  isTop: boolean;
  children: ReactNode;
}

function CardView({ id, isFirst, isShown, isTop, children }: CardProps) {
  const view = useRef<View>(null);
  const name = useScreenName(id);

  useLayoutEffect(() => {
    if (view.current instanceof HTMLElement) view.current.inert = !isTop;
  }, [isTop]);

  // Some names are loaded while the screen already has the focus.
  useEffect(() => {
    const element = view.current;
    if (name && element instanceof HTMLElement && element === document.activeElement) announce(element);
  }, [name]);

  // A screen that opens takes the focus, and screen readers say its name. One that comes back returns it to what had it.
  // Whoever chooses a tab stays on that.
  useEffect(() => {
    const element = view.current;
    const focused = document.activeElement;
    if (isFirst && isUntouched()) return;
    if (isTop && element instanceof HTMLElement && !element.contains(focused) && !focused?.closest("nav"))
      returnFocus(element);
  }, [isFirst, isTop]);

  return (
    <View
      ref={view}
      id={id}
      role="group"
      aria-label={name}
      tabIndex={-1}
      style={[StyleSheet.absoluteFill, styles.card, !isShown && styles.hidden]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // In the browser's own style an outline ignores its width.
  card: { outlineStyle: "solid", outlineWidth: 0 },
  hidden: { display: "none" },
});
