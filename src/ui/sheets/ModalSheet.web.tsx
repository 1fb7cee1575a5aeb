import { type CSSProperties, type PointerEvent, useImperativeHandle, useLayoutEffect, useRef } from "react";
import { createPortal } from "react-dom";
import { hideKeyboard, keepsKeyboard } from "#/platform/controls/keyboard";
import { useBackStep } from "#/platform/navigation/backSteps";
import { useIsInFront } from "#/platform/navigation/HostScreen";
import { useWindowInsets } from "#/platform/navigation/windowInsets";
import { Colors } from "#/theme/Colors";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { baseUnit } from "#/theme/Dimensions";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import {
  DRAG_ICON_HEIGHT,
  DRAG_SLACK,
  SHEET_ANIMATION_CLOSE_DURATION,
  SHEET_ANIMATION_OPEN_DURATION,
  SHEET_MAX_WIDTH,
} from "#/ui/sheets/sheetMeasures";
import type { ModalSheetProps } from "./ModalSheet.tsx";

const EASING = "cubic-bezier(0.2, 0, 0, 1)";

/**
 * Uses the browser's own dialog element. It lies over everything, and keeps the focus and all taps from the page behind
 * it until it closes. The animations are the browser's too, and stay smooth while the page is busy.
 */
export function ModalSheet({
  ref,
  label,
  height,
  dragOnTopOnly = false,
  hasFiles = false,
  onBack,
  children,
  onClosed,
}: ModalSheetProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const backdrop = useRef<HTMLDivElement>(null);
  const panel = useRef<HTMLDivElement>(null);
  const hasTyped = useRef(false);
  const phase = useRef<"open" | "closing" | "closed">("open");
  const { bottom } = useWindowInsets();
  const isInFront = useIsInFront();

  const isReady = height !== undefined;
  useLayoutEffect(() => {
    if (!isReady) return;
    const timing = { duration: SHEET_ANIMATION_OPEN_DURATION, easing: EASING };
    panel.current?.animate([{ transform: "translateY(100%)" }, { transform: "none" }], timing);
    backdrop.current?.animate([{ opacity: 0 }, { opacity: 1 }], timing);
  }, [isReady]);

  // The owner may have passed another `onClosed` since the sheet began to close.
  const finish = useMemoizedCallback(() => {
    if (phase.current === "closed") return;
    phase.current = "closed";
    onClosed();
  });
  const close = () => {
    if (phase.current !== "open") return;
    phase.current = "closing";
    // The second tap of a double tap would choose something again.
    if (panel.current) panel.current.style.pointerEvents = "none";
    const timing = { duration: SHEET_ANIMATION_CLOSE_DURATION, easing: "ease-in", fill: "forwards" } as const;
    backdrop.current?.animate([{ opacity: 0 }], timing);
    panel.current?.animate([{ transform: "translateY(100%)" }], timing).addEventListener("finish", finish);
  };
  useImperativeHandle(ref, () => ({ close }));
  useBackStep(isInFront, () => {
    (onBack ?? close)();
    return true;
  });

  const drag = useRef<{ x: number; y: number; time: number; isMoving: boolean }>(null);
  const startDrag = ({
    target,
    clientX: x,
    clientY: y,
    timeStamp: time,
    isPrimary,
    button,
  }: PointerEvent) => {
    if (!isPrimary || button !== 0 || !(target instanceof Element)) return;
    const isFree = !dragOnTopOnly && !hasFiles && !hasTyped.current && !target.closest("input, textarea");
    if (isFree || target.closest("[data-sheet-handle]")) drag.current = { x, y, time, isMoving: false };
  };
  const continueDrag = ({ clientX, clientY, pointerId }: PointerEvent) => {
    if (!drag.current || !panel.current) return;
    const distance = clientY - drag.current.y;
    if (!drag.current.isMoving) {
      if (Math.abs(clientX - drag.current.x) > DRAG_SLACK || distance < -DRAG_SLACK) drag.current = null;
      if (!drag.current || distance <= DRAG_SLACK) return;
      drag.current.isMoving = true;
      // From here on the pointer belongs to the sheet: what lies under it isn't tapped.
      panel.current.setPointerCapture(pointerId);
    }
    panel.current.style.transform = `translateY(${Math.max(0, distance)}px)`;
  };
  const endDrag = ({ type, clientY, timeStamp }: PointerEvent) => {
    const element = panel.current;
    const { y = 0, time = 0, isMoving = false } = drag.current ?? {};
    drag.current = null;
    if (!isMoving || !element) return;
    const distance = clientY - y;
    const isFast = distance > 4 * DRAG_SLACK && distance / (timeStamp - time) > 0.5;
    if (type === "pointerup" && (isFast || distance > element.offsetHeight / 3)) {
      close();
      return;
    }
    const { transform } = element.style;
    element.style.transform = "";
    element.animate([{ transform }, { transform: "none" }], {
      duration: SHEET_ANIMATION_CLOSE_DURATION,
      easing: EASING,
    });
  };

  return createPortal(
    <dialog
      ref={dialog}
      aria-label={label}
      tabIndex={-1}
      style={isInFront ? styles.dialog : undefined}
      onCancel={(event) => {
        event.preventDefault();
        event.stopPropagation();
        close();
      }}
      // The second Escape in a row closes a dialog without asking.
      onClose={() => {
        if (isInFront && dialog.current?.open === false) finish();
      }}
      // React passes events of a portal on to the component that rendered it: a row or a sheet would answer them too.
      onClick={(event) => event.stopPropagation()}
      onKeyDown={(event) => event.stopPropagation()}
    >
      {isInFront && <DialogOpener />}
      {/* The second click of a double click belongs to the first, which opened the sheet. */}
      <div
        {...keepsKeyboard}
        ref={backdrop}
        style={styles.backdrop}
        // Whoever has typed only puts the keyboard away: the text would go with the sheet.
        onClick={({ detail }) => detail < 2 && (hasFiles || hasTyped.current ? hideKeyboard() : close())}
      />
      <div
        ref={panel}
        onFocus={({ target }) => {
          hasTyped.current ||= target.matches("input, textarea");
        }}
        style={{
          ...styles.panel,
          height: height === undefined ? "auto" : height + bottom,
          paddingBottom: bottom,
          // Not `visibility`: an input in a hidden element can't take the focus.
          opacity: isReady ? 1 : 0,
          // The sheet is about to slide in: a press that began now would end beside its button.
          pointerEvents: isReady ? "auto" : "none",
        }}
        onPointerDown={startDrag}
        onPointerMove={continueDrag}
        onPointerUp={endDrag}
        onPointerCancel={endDrag}
      >
        <div data-sheet-handle="" style={styles.top}>
          <div style={styles.handle} />
        </div>
        <div style={styles.content}>{children}</div>
      </div>
    </dialog>,
    document.body,
  );
}

/** Rendered before the content, so that the dialog is open when an input in it asks for the focus. */
function DialogOpener() {
  const marker = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    const dialog = marker.current?.closest("dialog");
    if (!dialog) return undefined;
    dialog.ariaLabel ??= dialog.querySelector("h1, h2, h3, h4, h5, h6")?.textContent ?? null;
    dialog.showModal();
    // The browser has focused the marker. The first button would look chosen, and an input would pass for typed in.
    dialog.focus();
    return () => dialog.close();
  }, []);
  return <span ref={marker} tabIndex={-1} />;
}

const column: CSSProperties = { display: "flex", flexDirection: "column" };

const styles: Record<string, CSSProperties> = {
  dialog: {
    ...column,
    justifyContent: "flex-end",
    boxSizing: "border-box",
    width: "100%",
    maxWidth: "none",
    height: "100%",
    maxHeight: "none",
    padding: 0,
    border: 0,
    outline: 0,
    background: "none",
    overflow: "hidden",
  },
  backdrop: { position: "absolute", inset: 0, background: ColorsTransparent.black(0.5) },
  panel: {
    ...column,
    position: "relative",
    boxSizing: "border-box",
    width: "100%",
    maxWidth: SHEET_MAX_WIDTH,
    maxHeight: "calc(100% - 20px)",
    margin: "0 auto",
    borderRadius: `${1.5 * baseUnit}px ${1.5 * baseUnit}px 0 0`,
    background: Colors.backgroundDefault,
    overflow: "hidden",
    transition: "height 150ms",
    // Lists inside still scroll by themselves.
    touchAction: "none",
  },
  top: {
    display: "flex",
    flexShrink: 0,
    height: DRAG_ICON_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    cursor: "grab",
  },
  handle: { width: 36, height: 4, borderRadius: 2, background: Colors.mediumGray },
  content: { ...column, flex: "1 1 auto", minHeight: 0 },
};
