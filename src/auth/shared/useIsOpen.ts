import { type RefObject, useEffect, useRef } from "react";

/** Whether the screen still stands: whoever has left it may have handed the device on, and isn't signed in any more. */
export function useIsOpen(): Readonly<RefObject<boolean>> {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
