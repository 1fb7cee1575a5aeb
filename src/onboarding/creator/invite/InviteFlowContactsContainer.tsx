import { IOrganizationRole } from "#/data/schema.generated";
import { BelowTopBar } from "#/onboarding/flow/BelowTopBar";
import { InviteContactsList } from "#/people/shared/invite/InviteContactsList";
import { useInvitees } from "#/people/shared/invite/useInvitees";
import { usePhoneContacts } from "#/people/shared/invite/usePhoneContacts";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { useSearchBarProvider } from "#/ui/search/SearchBarProvider";

/** Here people are only chosen: the screen below sends the invitations. */
export function InviteFlowContactsContainer({ componentId }: ComponentProps) {
  const { query, renderSearchBar } = useSearchBarProvider({ componentId });
  const { contacts, onFetchContacts } = usePhoneContacts();
  const { users, onUpsertUser, onRemoveUser } = useInvitees();
  useNavigationButtonPress(() => void navigation.pop(componentId), componentId, "InviteNext");

  return (
    <BelowTopBar>
      {renderSearchBar()}
      <InviteContactsList
        contacts={contacts}
        invitees={users}
        query={query}
        skipRoleSelectAndDefaultTo={IOrganizationRole.Member}
        onAdd={onUpsertUser}
        onRemove={onRemoveUser}
        onRefresh={onFetchContacts}
      />
    </BelowTopBar>
  );
}
