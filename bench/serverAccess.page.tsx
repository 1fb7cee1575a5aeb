// What `bench/serverAccess.mjs` measures, in the browser: this client beside the bare one, in turns.
import { ApolloClient, ApolloLink, gql, InMemoryCache, type TypedDocumentNode } from "@apollo/client";
import { ApolloProvider, useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { createRoot } from "react-dom/client";
import { flushSync } from "react-dom";
import { Provider } from "react-redux";
import { Observable, of, Subject } from "rxjs";
import { createCache } from "#/data/graphql/createCache";
import { connectToGraphQL } from "#/data/graphql/connectToGraphQL";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { store } from "#/data/store/store";

interface WorkOrder {
  __typename: "WorkOrder";
  id: number;
  title: string;
}
interface ListQuery {
  me: { organization: { workOrders: { data: WorkOrder[] } } };
}

const query: TypedDocumentNode<ListQuery, { first?: number }> = gql`
  query List {
    me {
      id
      organization {
        id
        workOrders {
          cursor
          hasMore
          data {
            id
            seqId
            title
            status
            priority
            dueDate
            updatedAt
            description {
              text
            }
            asset {
              id
              name
            }
            location {
              id
              name
            }
            assignees {
              id
              firstName
              img
            }
            tags {
              id
              name
            }
          }
        }
      }
    }
  }
`;

const subscription: TypedDocumentNode<{ workOrderUpserted: { workOrder: WorkOrder } }> = gql`
  subscription Upserted {
    workOrderUpserted(organizationId: 1) {
      workOrder {
        id
        title
      }
    }
  }
`;

const makeWorkOrder = (_: unknown, index: number) => ({
  __typename: "WorkOrder" as const,
  id: index + 1,
  seqId: index + 1,
  title: `Replace the belt of pump ${index}`,
  status: "OPEN",
  priority: "HIGH",
  dueDate: "2026-05-04T08:00:00.000Z",
  updatedAt: "2026-05-04T08:00:00.000Z",
  description: { __typename: "TokenizedText", text: "It squeals when it starts." },
  asset: { __typename: "Asset", id: index % 40, name: `Pump ${index % 40}` },
  location: { __typename: "Location", id: index % 12, name: `Hall ${index % 12}` },
  assignees: [1, 2].map((id) => ({ __typename: "User", id, firstName: `Person ${id}`, img: null })),
  tags: [{ __typename: "Tag", id: index % 7, name: `Tag ${index % 7}` }],
});

const makeAnswer = (length: number) => ({
  me: {
    __typename: "User",
    id: 1,
    organization: {
      __typename: "Organization",
      id: 1,
      workOrders: {
        __typename: "PaginatedWorkOrders",
        cursor: "",
        hasMore: false,
        data: Array.from({ length }, makeWorkOrder),
      },
    },
  },
});

const median = (times: number[]) => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

type Measure = () => number | Promise<number>;

/** Milliseconds of each, taken in turns so that both meet the same machine. */
async function compare(times: number, bare: Measure, own: Measure) {
  const results = { bare: [] as number[], own: [] as number[] };
  for (let time = -3; time < times; time++) {
    const order = time % 2 ? (["bare", "own"] as const) : (["own", "bare"] as const);
    for (const name of order) {
      const duration = await (name === "bare" ? bare : own)();
      if (time >= 0) results[name].push(duration);
    }
  }
  return { bare: median(results.bare), own: median(results.own) };
}

function writeAndRead(makeCache: () => InMemoryCache, length: number): Measure {
  const data = makeAnswer(length);
  return () => {
    const cache = makeCache();
    const start = performance.now();
    cache.writeQuery({ query, data });
    cache.readQuery({ query });
    return performance.now() - start;
  };
}

function Rows({ data }: { data: ListQuery | undefined }) {
  return data?.me.organization.workOrders.data.map(({ id, title }) => <p key={id}>{title}</p>);
}

const subscribe = (subscribeToMore: (options: { document: typeof subscription }) => () => void) =>
  subscribeToMore({ document: subscription });

function BareList() {
  const { data, subscribeToMore } = useQuery(query, { fetchPolicy: "cache-and-network" });
  useEffect(() => subscribe(subscribeToMore), [subscribeToMore]);
  return <Rows data={data} />;
}

function OwnList() {
  const { data, subscribeToMore } = useZLQuery(query);
  useEffect(() => subscribe(subscribeToMore), [subscribeToMore]);
  return <Rows data={data} />;
}

/** From the message on the websocket to the text in its row, in a list of 100. */
async function pushTo(client: ApolloClient, List: () => React.ReactNode): Promise<Measure> {
  const pushed = new Subject<ApolloLink.Result>();
  client.setLink(
    new ApolloLink(({ operationType }): Observable<ApolloLink.Result> =>
      operationType === "subscription" ? pushed : of({ data: makeAnswer(100) }),
    ),
  );
  const element = document.body.appendChild(document.createElement("div"));
  flushSync(() =>
    createRoot(element).render(
      <Provider store={store}>
        <ApolloProvider client={client}>
          <List />
        </ApolloProvider>
      </Provider>,
    ),
  );
  const changed = () =>
    new Promise<void>((resolve) => {
      const observer = new MutationObserver(() => {
        observer.disconnect();
        resolve();
      });
      observer.observe(element, { childList: true, characterData: true, subtree: true });
    });
  if (!element.textContent) await changed();

  let count = 0;
  return async () => {
    count += 1;
    const workOrder = { __typename: "WorkOrder", id: 50, title: `Change ${count}` };
    const isChanged = changed();
    const start = performance.now();
    pushed.next({ data: { workOrderUpserted: { __typename: "WorkOrderUpsertedEvent", workOrder } } });
    await isChanged;
    return performance.now() - start;
  };
}

const makeBareCache = () => new InMemoryCache();

export async function measure() {
  const bare = await pushTo(
    new ApolloClient({
      cache: makeBareCache(),
      link: ApolloLink.empty(),
      defaultOptions: { watchQuery: { errorPolicy: "all" } },
    }),
    BareList,
  );
  const own = await pushTo(connectToGraphQL().makeClient(), OwnList);
  return {
    "write and read a page of 100 work orders": await compare(
      200,
      writeAndRead(makeBareCache, 100),
      writeAndRead(createCache, 100),
    ),
    "write and read a list of 5,000": await compare(
      20,
      writeAndRead(makeBareCache, 5000),
      writeAndRead(createCache, 5000),
    ),
    "from a pushed change to the changed row": await compare(200, bare, own),
  };
}

Object.assign(globalThis, { measure });
