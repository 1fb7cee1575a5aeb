import type { ReactNode } from "react";
import type { IAuthUserProviderUserFragment } from "#/data/fragments/AuthUserProviderUserFragment.generated";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AuthUserProviderQueryDocument } from "#/session/AuthUserProviderQuery.generated";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

interface Props {
  componentId: string;
  children: (me: IAuthUserProviderUserFragment) => ReactNode;
}

/** Loads the signed-in user from the service: the record stored at the sign-in may lack what a step asks about. */
export function WithFreshUser({ componentId, children }: Props) {
  const { data, previousData, ...query } = useZLQuery(AuthUserProviderQueryDocument);
  // `previousData` keeps the step and what was typed on screen when a change of organization empties the cache.
  const me = (data ?? previousData)?.me;

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() => me && children(me)}
    </StandardQueryHandlerContainer>
  );
}
