import { IOrganizationRole } from "#/data/schema.generated";
import { type I18n, ObjectCount } from "#/i18n/i18n";

export function getOrgReadableRole({ t }: I18n, role?: IOrganizationRole | null): string {
  if (role === IOrganizationRole.Admin) return t("orgRoles.admin");
  if (role === IOrganizationRole.Requester) return t("orgRoles.requester", { count: ObjectCount.ONE });
  return t("orgRoles.member");
}
