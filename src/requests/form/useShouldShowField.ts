import { useQuery } from "@apollo/client/react";
import { IWorkRequestFormFieldType } from "#/data/schema.generated";
import { OrganizationWorkRequestFormFieldsQueryDocument } from "#/requests/form/OrganizationWorkRequestFormFieldsQuery.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";

export type HideableField = "images" | "description" | "priority" | "location" | "asset" | "files";

/** Whether the organization wants a field in its form. All are shown until it has said otherwise. */
export function useShouldShowField(): (field: HideableField) => boolean {
  const organizationId = useAuthUserRole().organization?.id ?? 0;
  // Past the offline rules: the cached settings hold in offline mode too.
  const { data } = useQuery(OrganizationWorkRequestFormFieldsQueryDocument, {
    variables: { organizationId },
    fetchPolicy: "cache-first",
  });
  return (field) => data?.organization?.workRequestFormFields?.[field] !== IWorkRequestFormFieldType.Hidden;
}
