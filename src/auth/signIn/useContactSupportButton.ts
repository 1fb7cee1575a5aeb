import { SupportChat } from "#/outside/SupportChat";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

/** Makes the support button in the top bar of the signed-out screens work. */
export function useContactSupportButton(componentId: string): void {
  useNavigationButtonPress(() => SupportChat.contactSupport(), componentId, "ContactSupport");
}
