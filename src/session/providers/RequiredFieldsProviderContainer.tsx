import type { PropsWithChildren } from "react";
import {
  defaultRequiredFields,
  RequiredFieldsContext,
  useRequiredFieldsProviderQuery,
} from "#/session/requiredFields";

export function RequiredFieldsProviderContainer({ children }: PropsWithChildren) {
  const { data } = useRequiredFieldsProviderQuery();
  const requiredFields = data?.me?.organization?.requiredFields ?? defaultRequiredFields;
  return <RequiredFieldsContext value={requiredFields}>{children}</RequiredFieldsContext>;
}
