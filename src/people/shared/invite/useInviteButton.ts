/*
 * Writes the button into the screen's options again whenever `enabled` changes, because the
 * options hold a finished button. Presses are handled apart from it, under the id "SubmitForm".
 */
import { useEffect } from "react";
import { makeInviteButton } from "#/layouts/invitations";
import { navigation } from "#/platform/navigation/navigation";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";

/** Shows "Invite" in the top bar. */
export function useInviteButton(componentId: string, enabled: boolean, onPress: () => void): void {
  useEffect(() => {
    navigation.mergeOptions(componentId, { topBar: { rightButtons: [makeInviteButton(enabled)] } });
  }, [componentId, enabled]);
  useNavigationButtonPress(onPress, componentId, "SubmitForm");
}
