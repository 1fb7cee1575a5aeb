import { type TouchEvent, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { DropShadow } from "#/theme/DropShadow";
import { Loader } from "#/ui/feedback/Loader";
import type { AsyncRefreshControlProps } from "#/ui/lists/AsyncRefreshControl.tsx";
import { useAsyncRefresh } from "#/ui/lists/useAsyncRefresh";

/** In points: how far the spinner can be pulled down, and how far it must be for a refresh. */
const FURTHEST = 88;
const ENOUGH = 64;

/** React Native for Web has no pull to refresh. Its scroll view renders itself as the only child of this control. */
export function AsyncRefreshControl({
  onRefresh,
  enabled = true,
  style,
  children,
}: AsyncRefreshControlProps) {
  const [isRefreshing, refresh] = useAsyncRefresh(onRefresh);
  const [pull, setPull] = useState(0);
  const start = useRef<number>(undefined);
  const wrapper = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const scroller = wrapper.current?.firstElementChild;
    // Without it, pulling would make the browser reload the page.
    if (scroller instanceof HTMLElement) scroller.style.overscrollBehaviorY = "contain";
  }, []);

  function onTouchStart({ touches }: TouchEvent) {
    const isAtTop = isScrolledToTop(wrapper.current);
    start.current = enabled && !isRefreshing && isAtTop ? touches[0]?.clientY : undefined;
  }

  function onTouchMove({ touches }: TouchEvent) {
    if (start.current === undefined || !isScrolledToTop(wrapper.current)) return;
    const distance = (touches[0]?.clientY ?? 0) - start.current;
    setPull(Math.min(FURTHEST, Math.max(0, distance / 2)));
  }

  function onTouchEnd() {
    if (pull >= ENOUGH) refresh();
    setPull(0);
  }

  const position = isRefreshing ? ENOUGH : pull;
  return (
    <View style={style}>
      <div
        ref={wrapper}
        onTouchStart={onTouchStart}
        onTouchMove={onTouchMove}
        onTouchEnd={onTouchEnd}
        onTouchCancel={() => setPull(0)}
        style={{ display: "flex", flexDirection: "column", flex: 1, minHeight: 0 }}
      >
        {children}
      </div>
      {position > 0 && (
        <View style={[styles.spinner, { top: position - 48, opacity: position / ENOUGH }]}>
          <Loader size="small" />
        </View>
      )}
    </View>
  );
}

function isScrolledToTop(wrapper: HTMLElement | null): boolean {
  const scroller = wrapper?.firstElementChild;
  if (!scroller) return true;
  const { scrollTop, scrollHeight, clientHeight } = scroller;
  // In an inverted list `scrollTop` is 0 at the bottom, and negative above.
  const isInverted = getComputedStyle(scroller).flexDirection === "column-reverse";
  return isInverted ? scrollHeight + scrollTop - clientHeight <= 1 : scrollTop <= 0;
}

const styles = StyleSheet.create({
  spinner: {
    ...DropShadow,
    shadowRadius: 4,
    position: "absolute",
    alignSelf: "center",
    pointerEvents: "none",
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: Colors.backgroundDefault,
  },
});
