import { useMemoizedCallback } from "#/ui/hooks/useMemoizedCallback";

/**
 * For what finishes something. A busy phone delivers the last letters and the press together: they are drawn first, so
 * that the press saves them, too. Without `onPress`, as while the button is disabled, it does nothing.
 */
export function useDrawnPress(onPress: (() => void) | undefined): () => void {
  const press = useMemoizedCallback(() => onPress?.());
  return () => queueMicrotask(press);
}
