import { ApolloProvider } from "@apollo/client/react";
import { type ReactNode, useState } from "react";
import { AwaitComponent, keepResult } from "#/app/screens/AwaitComponent";
import { getGraphQLClient } from "#/data/graphql/client";

// Fetched early, so that the first screen finds the client there and isn't drawn empty before.
keepResult(getGraphQLClient()).catch(() => {});

interface Props {
  children: ReactNode;
}

/** Waits for the client, which reads its organization from the device first. */
export function GraphQLProvider({ children }: Props) {
  // Asked for anew by each screen: a switch of servers makes another client.
  const [client] = useState(getGraphQLClient);
  return (
    <AwaitComponent promise={client}>
      {(value) => <ApolloProvider client={value}>{children}</ApolloProvider>}
    </AwaitComponent>
  );
}
