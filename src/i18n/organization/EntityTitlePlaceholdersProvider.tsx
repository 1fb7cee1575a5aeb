import { type ReactNode, useEffect } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { useRetryOnReconnect } from "#/data/useRetryOnReconnect";
import { EntityTitlePlaceholdersProviderQueryDocument } from "#/i18n/organization/EntityTitlePlaceholdersProviderQuery.generated";
import { setTitlePlaceholders } from "#/i18n/useEntityTitlePlaceholders";

/** Keeps up with the organization's example titles; `useEntityTitlePlaceholders` reads them. */
export function EntityTitlePlaceholdersProvider({ children }: { children: ReactNode }): ReactNode {
  const { data, error, refetch } = useZLQuery(
    EntityTitlePlaceholdersProviderQueryDocument,
    {},
    { canWait: true },
  );
  useRetryOnReconnect(!!error, () => void refetch().catch(() => {}));
  const placeholders = data?.me?.organization?.titlePlaceholders;
  useEffect(() => {
    if (placeholders) setTitlePlaceholders(placeholders);
  }, [placeholders]);
  return children;
}
