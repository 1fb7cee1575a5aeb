import { useEffect } from "react";
import { navigation } from "#/platform/navigation/navigation";

/**
 * Takes the top bar's buttons away with the content that answers them. The screen may outlast it, as it does where a
 * refresh finds nothing any more: nobody would hear a press.
 */
export function useButtonsOfContent(componentId: string): void {
  useEffect(
    () => () => navigation.mergeOptions(componentId, { topBar: { rightButtons: [] } }),
    [componentId],
  );
}
