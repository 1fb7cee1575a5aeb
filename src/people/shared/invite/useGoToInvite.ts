/*
 * Offers the ways to invite people on a sheet of actions and opens the chosen one. Contacts and
 * manual entry are pushed on the stack of `componentId` and receive the caller's options, while
 * the link sheet gets neither. The link entry depends on the permission to create invite links;
 * without it, a falsy value takes its place in the list.
 */
import { useTranslation } from "#/i18n/i18n";
import { getInviteContacts, getInviteLinkSheet, getInviteManually } from "#/layouts/invitations";
import type { InviteOptions } from "#/layouts/props/people";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useActions } from "#/ui/sheets/useActions";

/** Returns a function that asks how to invite people, and opens the chosen way. */
export function useGoToInvite(componentId: string): (options?: InviteOptions) => void {
  const { t } = useTranslation();
  const showActions = useActions();
  const { inviteLinks } = useOrganizationPermissions();

  return (options) =>
    showActions(
      [
        {
          text: t("users-list::inviteMethods.contacts"),
          onPress: () => void navigation.push(componentId, getInviteContacts(options)),
        },
        {
          text: t("users-list::inviteMethods.manually"),
          onPress: () => void navigation.push(componentId, getInviteManually(options)),
        },
        inviteLinks?.create && {
          text: t("users-list::inviteMethods.link"),
          // A modal opens over the screen, so it needs no `componentId`.
          onPress: () => void navigation.showModal(getInviteLinkSheet()),
        },
      ],
      t("users-list::inviteTitle"),
    );
}
