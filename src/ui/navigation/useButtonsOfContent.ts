import { useEffect } from "react";
import { navigation } from "#/platform/navigation/navigation";

/**
 * Removes the top bar's buttons together with the content that answers them. If a refresh finds that the entity is gone,
 * the screen stays without its content, and nothing would answer a press.
 */
export function useButtonsOfContent(componentId: string): void {
  useEffect(
    () => () => navigation.mergeOptions(componentId, { topBar: { rightButtons: [] } }),
    [componentId],
  );
}
