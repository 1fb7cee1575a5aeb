import type { ReactNode } from "react";
import type { IAuthUserProviderUserFragment } from "#/data/fragments/AuthUserProviderUserFragment.generated";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { AuthUserProviderQueryDocument } from "#/session/AuthUserProviderQuery.generated";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

interface Props {
  componentId: string;
  children: (me: IAuthUserProviderUserFragment) => ReactNode;
}

/** The signed-in user as the service has them: the stored record of a sign-in may lack what a step asks about. */
export function WithFreshUser({ componentId, children }: Props) {
  const { data, previousData, ...query } = useZLQuery(AuthUserProviderQueryDocument, {
    fetchPolicy: "cache-and-network",
  });
  // What was typed must outlive the emptying of the cache that follows a change of organization.
  const me = (data ?? previousData)?.me;

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() => me && children(me)}
    </StandardQueryHandlerContainer>
  );
}
