import type { ReactNode } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { getCurrentRootHandlerName } from "#/layouts/roots";
import { AuthUserProviderQueryDocument } from "#/session/AuthUserProviderQuery.generated";
import { CenteredLoader } from "#/ui/query/CenteredLoader";

/**
 * Goes around what tells that an answer had no data. That is no failure where the person was removed from the
 * organization: the tabs are about to give way to the choice of another one.
 */
export function UnlessRemoved({ children }: { children: ReactNode }) {
  const { data, loading } = useZLQuery(AuthUserProviderQueryDocument, { fetchPolicy: "cache-first" });
  const isRemoved = data?.me?.organization === null && getCurrentRootHandlerName() === "MAIN_TABS";
  return loading || isRemoved ? <CenteredLoader /> : children;
}
