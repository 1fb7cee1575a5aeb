import { SupportChat } from "#/outside/SupportChat";
import { useButtonPress } from "#/platform/navigation/useButtonPress";

/** The signed-out screens have the support in their top bar. */
export function useContactSupportButton(componentId: string): void {
  useButtonPress(componentId, (buttonId) => {
    if (buttonId === "ContactSupport") void SupportChat.contactSupport();
  });
}
