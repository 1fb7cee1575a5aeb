import { SupportChat } from "#/outside/SupportChat";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

/** The signed-out screens have the support in their top bar. */
export function useContactSupportButton(componentId: string): void {
  useNavigationButtonPress(() => SupportChat.contactSupport(), componentId, "ContactSupport");
}
