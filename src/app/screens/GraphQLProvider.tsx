import { ApolloProvider } from "@apollo/client/react";
import { type ReactNode, useState } from "react";
import { AwaitComponent } from "#/app/screens/AwaitComponent";
import { getGraphQLClient } from "#/data/graphql/client";

/** Waits for the client, which reads its organization from the device first. */
export function GraphQLProvider({ children }: { children: ReactNode }) {
  // Asked for anew by each screen: a switch of servers makes another client.
  const [client] = useState(getGraphQLClient);
  return (
    <AwaitComponent promise={client}>
      {(value) => <ApolloProvider client={value}>{children}</ApolloProvider>}
    </AwaitComponent>
  );
}
