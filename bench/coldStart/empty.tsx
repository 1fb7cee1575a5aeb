import { ApolloClient, ApolloLink, gql, InMemoryCache } from "@apollo/client";
import { BatchHttpLink } from "@apollo/client/link/batch-http";
import { GraphQLWsLink } from "@apollo/client/link/subscriptions";
import { ApolloProvider, useQuery } from "@apollo/client/react";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { configureStore } from "@reduxjs/toolkit";
import { format } from "date-fns";
import { createClient } from "graphql-ws";
import { createRoot } from "react-dom/client";
import { Text } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import Svg, { Path } from "react-native-svg";
import { Provider } from "react-redux";

const store = configureStore({ reducer: (state: object = {}) => state, middleware: () => [] as never });
void AsyncStorage.getItem("empty");

const client = new ApolloClient({
  defaultOptions: { watchQuery: { errorPolicy: "all" } },
  cache: new InMemoryCache(),
  link: ApolloLink.split(
    () => false,
    new GraphQLWsLink(createClient({ url: "ws://localhost/none" })),
    new BatchHttpLink({ uri: "/api/graphql" }),
  ),
});

const today = format(new Date(), "P");

const QUERY = gql`
  query Nothing {
    me {
      id
    }
  }
`;

function Nothing() {
  useQuery(QUERY, { fetchPolicy: "cache-only" });
  return <Text>Empty on {today}</Text>;
}

/** The yardstick: one text, with the libraries that the app's first screen needs mounted around it. */
function Empty() {
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <ApolloProvider client={client}>
          <Svg width={24} height={24}>
            <Path d="M0 0h24" />
          </Svg>
          <Nothing />
        </ApolloProvider>
      </Provider>
    </SafeAreaProvider>
  );
}

const container = document.getElementById("root");
if (container) createRoot(container).render(<Empty />);
