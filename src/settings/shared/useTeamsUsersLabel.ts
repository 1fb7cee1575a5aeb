import { IEntityPermissionValue } from "#/data/schema.generated";
import type { OrganizationPermissions } from "#/data/store/contextCache";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";

/** Names the lists that the person may see; empty where they may see neither. */
export function useTeamsUsersLabel({ teams, users }: OrganizationPermissions): string {
  const { t, labels } = useTexts();
  return [
    teams?.list !== IEntityPermissionValue.Deny && labels.teams,
    users?.list !== IEntityPermissionValue.Deny && t("user", { count: ObjectCount.MULTIPLE }),
  ]
    .filter(Boolean)
    .join(" / ");
}
