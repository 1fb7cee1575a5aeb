import { View } from "react-native";
import { IOrganizationRole } from "#/data/schema.generated";
import type { InviteFormUser } from "#/data/store/inviteForm";
import { useTranslation } from "#/i18n/i18n";
import { ContactRow } from "#/people/shared/invite/ContactRow";
import { getActionSheetRoleActions } from "#/people/shared/roles";
import type { PhoneContact } from "#/platform/device/PhoneContact";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { filterUsers } from "#/ui/lists/searchFilters";
import { SectionList } from "#/ui/lists/SectionList";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { CenteredLoader } from "#/ui/query/CenteredLoader";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { useActions } from "#/ui/sheets/useActions";

interface Props {
  /** Absent while the address book is being read. */
  contacts?: readonly PhoneContact[];
  invitees: readonly InviteFormUser[];
  query: string;
  /** The role for everybody. Without it, the person chooses one for each contact. */
  skipRoleSelectAndDefaultTo?: IOrganizationRole;
  onAdd: (invitee: InviteFormUser) => void;
  onRemove: (id: string) => void;
  onRefresh: () => Promise<unknown>;
}

/** The phone's contacts, the chosen ones first. A tap asks for the role, and for the number if there are several. */
export function InviteContactsList({
  contacts,
  invitees,
  query,
  skipRoleSelectAndDefaultTo,
  onAdd,
  onRemove,
  onRefresh,
}: Props) {
  const { t, i18n } = useTranslation();
  const { role: grantingRole } = useAuthUserRole();
  const showActions = useActions();
  const chosen = new Map(invitees.map((invitee) => [invitee.id, invitee]));

  function askForRole({ id, firstName, lastName, email, img }: PhoneContact, phoneNumber: string) {
    // An "info@" address that several share is nobody's own: each of them could sign in as whoever is invited first.
    const isShared = contacts?.some((other) => other.id !== id && other.email === email);
    const ownEmail = (!isShared && email) || "";
    const add = (role: IOrganizationRole) =>
      onAdd({ id, firstName, lastName, phoneNumber, email: ownEmail, img, role });
    if (skipRoleSelectAndDefaultTo) return add(skipRoleSelectAndDefaultTo);
    showActions(
      getActionSheetRoleActions(i18n, grantingRole, add).map(({ label, onPress }) => ({
        text: label,
        onPress,
      })),
      t("users-profile::permissions.permissionQuestion"),
    );
  }

  function pick(contact: PhoneContact) {
    if (chosen.has(contact.id)) return onRemove(contact.id);
    if (contact.phoneNumbers.length < 2) return askForRole(contact, contact.phoneNumber ?? "");
    showActions(
      contact.phoneNumbers.map(({ label, number }) => ({
        text: label ? `${number} (${label})` : number,
        onPress: () => askForRole(contact, number),
      })),
      t("users-list::chooseContacts.pickNumberQuestion"),
    );
  }

  if (!contacts) return <CenteredLoader />;
  const shown = filterUsers(contacts, query);
  const selected = shown.filter(({ id }) => chosen.has(id));
  const sections = [
    { key: "selected", title: t("users-list::chooseContacts.selectedContacts"), data: selected },
    {
      key: "others",
      title: selected.length > 0 ? t("users-list::chooseContacts.allContacts") : "",
      data: shown.filter(({ id }) => !chosen.has(id)),
    },
  ];
  return (
    <SectionList
      sections={sections.filter(({ data }) => data.length > 0)}
      keyExtractor={({ id }: PhoneContact) => id}
      renderSectionHeader={({ section: { title } }) => (title ? <SectionHeader title={title} /> : null)}
      renderItem={({ item }) => (
        <ContactRow contact={item} invitee={chosen.get(item.id)} onPress={() => pick(item)} />
      )}
      ListEmptyComponent={
        <View>
          {query ? (
            <EmptySearch query={query} entitiesName="contacts" />
          ) : (
            <EmptySearch emptyText={t("users-list::chooseContacts.noContacts")} />
          )}
        </View>
      }
      refreshControl={<AsyncRefreshControl onRefresh={onRefresh} />}
    />
  );
}
