import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import {
  Animated,
  Dimensions,
  Easing,
  type GestureResponderEvent,
  KeyboardAvoidingView,
  Modal,
  StyleSheet,
  View,
} from "react-native";
import { getFocusedField, hideKeyboard } from "#/platform/controls/keyboard";
import { Pressable } from "#/platform/controls/Pressable";
import { useIsInFront } from "#/platform/navigation/HostScreen";
import { useWindowInsets } from "#/platform/navigation/windowInsets";
import { Colors } from "#/theme/Colors";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { baseUnit } from "#/theme/Dimensions";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { DragDown } from "#/ui/sheets/DragDown";
import {
  DRAG_ICON_HEIGHT,
  DRAG_SLACK,
  SHEET_ANIMATION_CLOSE_DURATION,
  SHEET_ANIMATION_OPEN_DURATION,
  SHEET_MAX_WIDTH,
  useMaxSheetHeight,
} from "#/ui/sheets/sheetMeasures";

export interface ModalSheetHandle {
  close: () => void;
}

export interface ModalSheetProps {
  ref?: Ref<ModalSheetHandle>;
  /** What a screen reader calls the sheet. Without it the browser takes the first heading. */
  label?: string;
  /** Includes the drag handle. While it is undefined, the content is laid out invisibly to be measured. */
  height: number | undefined;
  /** Leaves drags on the content to the content. */
  dragOnTopOnly?: boolean;
  /** What was attached in it would go with it, as typed text would. */
  hasFiles?: boolean;
  /** What the system's back button does instead of closing the sheet. */
  onBack?: () => void;
  children: ReactNode;
  /** The sheet has left the screen, whatever closed it. Its owner must now stop rendering it. */
  onClosed: () => void;
}

/**
 * Keeps touches from the views around the sheet. The modal would claim a touch at its start, and nothing inside could
 * turn it into a drag. A sheet that renders this one would take the touch for a drag of its own.
 */
function keepInside(event: GestureResponderEvent): boolean {
  event.stopPropagation();
  return false;
}

/**
 * Opens as soon as it is rendered, and lies over the whole window. While another screen is in front, it is hidden.
 * Android then builds its content anew, so the sheet's owner must hold whatever has to survive.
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
  const { top, bottom } = useWindowInsets();
  const isInFront = useIsInFront();
  const travel = Math.min(height ?? 0, useMaxSheetHeight()) + bottom;
  /** How far the sheet is below its open position. */
  const [offset] = useState(() => new Animated.Value(Dimensions.get("window").height));
  const isClosing = useRef(false);
  /** Until then a tap on the backdrop is the second of a double tap that opened the sheet, and must not close it. */
  const hasOpened = useRef(false);

  const slideTo = (toValue: number, duration: number, easing = Easing.out(Easing.cubic)) =>
    Animated.timing(offset, { toValue, duration, easing, useNativeDriver: true });

  // The owner may have passed another `onClosed` since the sheet began to close.
  const finish = useMemoizedCallback(onClosed);
  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    slideTo(travel, SHEET_ANIMATION_CLOSE_DURATION, Easing.in(Easing.quad)).start(finish);
  };
  useImperativeHandle(ref, () => ({ close }));

  /** A tap beside the sheet then only puts the keyboard away, and only its handle drags it: the text would go with it. */
  const [hasTyped, setTyped] = useState(false);
  const isFilled = hasFiles || hasTyped;
  const dragsOnTop = dragOnTopOnly || isFilled;
  function pressBeside() {
    if (isFilled) hideKeyboard();
    else if (hasOpened.current) close();
  }

  const isReady = height !== undefined;
  const open = useEffectEvent(() => {
    offset.setValue(travel);
    slideTo(0, SHEET_ANIMATION_OPEN_DURATION).start(() => {
      hasOpened.current = true;
    });
  });
  useEffect(() => {
    if (isReady) open();
  }, [isReady]);

  const [drag] = useState(() => new DragDown(offset));
  useEffect(() =>
    drag.listen((distance, velocity) => {
      if (distance > travel / 3 || (distance > 4 * DRAG_SLACK && velocity > 0.5)) close();
      else slideTo(0, SHEET_ANIMATION_CLOSE_DURATION).start();
    }),
  );

  return (
    <Modal
      visible={isInFront}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack ?? close}
    >
      <KeyboardAvoidingView
        behavior="padding"
        onStartShouldSetResponder={keepInside}
        onMoveShouldSetResponder={keepInside}
        style={[styles.window, { paddingTop: Math.max(20, top) }]}
      >
        <Animated.View
          style={[
            styles.backdrop,
            {
              opacity: offset.interpolate({
                inputRange: [0, travel || 1],
                outputRange: [1, 0],
                extrapolate: "clamp",
              }),
            },
          ]}
        >
          {/* Android gives it the focus when somebody types or scans beside the fields: `tabIndex` keeps Enter from pressing it. */}
          <Pressable style={styles.fill} aria-hidden tabIndex={-1} onPress={pressBeside} />
        </Animated.View>
        <Animated.View
          {...(dragsOnTop ? undefined : drag.handlers)}
          aria-label={label}
          // With a keyboard or scanner, Android focuses buttons, too.
          onFocus={() => {
            if (getFocusedField()) setTyped(true);
          }}
          style={[
            styles.panel,
            { paddingBottom: bottom, transform: [{ translateY: offset }] },
            isReady && { height: height + bottom },
          ]}
        >
          <View {...(dragsOnTop ? drag.handlers : undefined)} style={styles.top}>
            <View style={styles.handle} />
          </View>
          {/* While the sheet closes, the second tap of a double tap would choose something again. */}
          <View style={styles.content} onStartShouldSetResponderCapture={() => isClosing.current}>
            {children}
          </View>
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  window: { flex: 1, justifyContent: "flex-end" },
  backdrop: { position: "absolute", inset: 0, backgroundColor: ColorsTransparent.black(0.5) },
  panel: {
    width: "100%",
    maxWidth: SHEET_MAX_WIDTH,
    // Not `maxHeight`: a sheet that is cut to it would still begin where its whole height does, above the window.
    flexShrink: 1,
    alignSelf: "center",
    borderTopLeftRadius: 1.5 * baseUnit,
    borderTopRightRadius: 1.5 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
    overflow: "hidden",
  },
  top: { height: DRAG_ICON_HEIGHT, alignItems: "center", justifyContent: "center" },
  handle: { width: 36, height: 4, borderRadius: 2, backgroundColor: Colors.mediumGray },
  content: { flexGrow: 1, flexShrink: 1 },
});
