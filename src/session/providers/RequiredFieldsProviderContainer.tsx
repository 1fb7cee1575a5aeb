import type { PropsWithChildren } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { defaultRequiredFields, RequiredFieldsContext } from "#/session/requiredFields";
import { RequiredFieldsProviderQueryDocument } from "#/session/providers/RequiredFieldsProviderQuery.generated";

export function RequiredFieldsProviderContainer({ children }: PropsWithChildren) {
  const { data } = useZLQuery(RequiredFieldsProviderQueryDocument, { fetchPolicy: "cache-first" });
  const requiredFields = data?.me?.organization?.requiredFields ?? defaultRequiredFields;
  return <RequiredFieldsContext value={requiredFields}>{children}</RequiredFieldsContext>;
}
