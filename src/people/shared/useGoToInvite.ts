/*
 * Shows an action sheet of invitation methods and opens the chosen one. The sheet reports only an
 * index, so labels and handlers both come from the one array `methods` and share its order.
 */
import { useTranslation } from "#/i18n/i18n";
import { getInviteContacts, getInviteLinkSheet, getInviteManually } from "#/layouts/invitations";
import type { ScreenProps } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

type InviteOptions = ScreenProps["screens.inviteflow.contacts"];

/** Asks how people shall be invited, and opens that way on the screen's stack. */
export function useGoToInvite(componentId: string): (options?: InviteOptions) => void {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();
  const { inviteLinks } = useOrganizationPermissions();

  return (options) => {
    // `as const` keeps each name a literal type, so the translation key built from it below is one
    // of a few known keys and not just any string.
    const methods = [
      { name: "contacts", open: () => navigation.push(componentId, getInviteContacts(options)) } as const,
      { name: "manually", open: () => navigation.push(componentId, getInviteManually(options)) } as const,
      ...(inviteLinks?.create
        ? [{ name: "link", open: () => navigation.showModal(getInviteLinkSheet()) } as const]
        : []),
    ];
    // "Cancel" comes last: its index is 3 with the link method and 2 without. `methods` has no
    // entry there, so `?.` opens nothing.
    showActionSheetWithOptions(
      {
        title: t("users-list::inviteTitle"),
        options: [...methods.map(({ name }) => t(`users-list::inviteMethods.${name}`)), t("actions.cancel")],
        cancelButtonIndex: methods.length,
      },
      (index) => void methods[index]?.open(),
    );
  };
}
