import { type KeyboardEvent, type MouseEvent, type PointerEvent, useRef } from "react";
import { Text } from "react-native";
import { useCountedPress } from "#/platform/controls/useCountedPress";
import type { PressableTextProps } from "./PressableText.tsx";

/** In milliseconds, as for everything else that can be pressed long. */
const LONG_PRESS = 500;
/** Points that a finger may slip. */
const SLACK = 10;

/** The toolkit's text knows neither long presses nor the keyboard. */
export function PressableText({ onPress, onLongPress, ...props }: PressableTextProps) {
  const pressOnce = useCountedPress(onPress);
  const press = useRef<{ timer: ReturnType<typeof setTimeout>; x: number; y: number }>(null);
  const isLong = useRef(false);
  const cancel = () => clearTimeout(press.current?.timer);

  const events = {
    ...(pressOnce && {
      tabIndex: 0,
      onClick: (event: MouseEvent & Parameters<typeof pressOnce>[0]) => {
        event.stopPropagation();
        if (!isLong.current) pressOnce(event);
      },
      onKeyDown: (event: KeyboardEvent) => {
        if (event.key === "Enter" && event.target instanceof HTMLElement) event.target.click();
      },
    }),
    ...(onLongPress && {
      onPointerDown: (event: PointerEvent & Parameters<typeof onLongPress>[0]) => {
        isLong.current = false;
        const timer = setTimeout(() => {
          isLong.current = true;
          onLongPress(event);
        }, LONG_PRESS);
        press.current = { timer, x: event.clientX, y: event.clientY };
      },
      onPointerMove: ({ clientX, clientY }: PointerEvent) => {
        const { x = 0, y = 0 } = press.current ?? {};
        // Whoever moves selects the text or scrolls.
        if (Math.hypot(clientX - x, clientY - y) > SLACK) cancel();
      },
      onPointerUp: cancel,
      onPointerCancel: cancel,
    }),
  };
  return <Text {...props} {...events} />;
}
