import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IWorkRequestFormFieldType } from "#/data/schema.generated";
import { OrganizationWorkRequestFormFieldsQueryDocument } from "#/requests/form/OrganizationWorkRequestFormFieldsQuery.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";

export type HideableField = "images" | "description" | "priority" | "location" | "asset" | "files";

/** Whether the organization wants a field in its form. All are shown until its settings are known. */
export function useShouldShowField(): (field: HideableField) => boolean {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  const { data } = useZLQuery(
    OrganizationWorkRequestFormFieldsQueryDocument,
    { variables: { organizationId }, fetchPolicy: "cache-first" },
    { supportsOffline: true, canWait: true },
  );
  return (field) => data?.organization?.workRequestFormFields?.[field] !== IWorkRequestFormFieldType.Hidden;
}
