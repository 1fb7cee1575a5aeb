import { type ApolloCache, gql } from "@apollo/client";
import { expect, test } from "vitest";
import { createCache, getImplementingTypes } from "#/data/graphql/createCache";
import { answerWithThread, threadQuery } from "#/data/graphql/threadForTests";
import { IIMessageType } from "#/data/schema.generated";

test("one message is one entry, whichever of its types an operation names", () => {
  const cache = createCache();
  const types = Object.values(IIMessageType);
  expect(types).toHaveLength(71);
  expect(getImplementingTypes("IMessage").toSorted()).toEqual(types.toSorted());

  const fragment = gql`
    fragment Message on IMessage {
      id
      createdAt
    }
  `;
  for (const [id, __typename] of types.entries()) {
    const data = { __typename, id: id + 1, createdAt: `at ${id}` };
    cache.writeFragment({ fragment, data });
    const other = { __typename: IIMessageType.UnsupportedMessage, id: id + 1 };
    expect(cache.readFragment({ fragment, from: other })).toEqual(data);
  }
  expect(Object.keys(cache.extract())).toContain("ZL_Message:71");

  // A newer service may send others.
  const data = { __typename: "SystemWorkOrderWeatherChangedMessage", id: 72, createdAt: "today" };
  cache.writeFragment({ fragment, data });
  expect(cache.readFragment({ fragment, from: data })).toEqual(data);
});

test.each(["Part", "Meter"])("a %s of one machine isn't taken for the next one's", (__typename) => {
  const cache = createCache();
  const query = gql`
    query Picker($sortBy: String) {
      first(sortBy: $sortBy) @connection(key: "first") {
        id
        isRelevantToSortableColumn
      }
    }
  `;
  const forMachine = (sortBy: string) => ({ query, variables: { sortBy } });
  const data = { first: { __typename, id: 1, isRelevantToSortableColumn: true } };
  cache.writeQuery({ ...forMachine("Lift"), data });
  expect(cache.readQuery(forMachine("Forklift"))).toBeNull();
  expect(cache.readQuery(forMachine("Lift"))).toEqual(data);
});

test("beside an optimistic status, what else is added to a work order shows before it is confirmed", () => {
  const cache = createCache();
  const fragment = gql`
    fragment Order on WorkOrder {
      status
      timeInfo {
        totalTime
      }
    }
  `;
  const from = { __typename: "WorkOrder", id: 1 };
  const write = (status: string, totalTime: number) => {
    const timeInfo = { __typename: "WorkOrderTimeInfo", totalTime };
    cache.writeFragment({ fragment, from, data: { ...from, status, timeInfo } });
  };
  write("OPEN", 0);
  cache.recordOptimisticTransaction(() => write("DONE", 0), "status");
  write("OPEN", 60);
  const read = () => cache.readFragment({ fragment, from }, true);
  expect(read()).toMatchObject({ status: "DONE", timeInfo: { totalTime: 60 } });
  cache.removeOptimistic("status");
  expect(read()).toMatchObject({ status: "OPEN", timeInfo: { totalTime: 60 } });
});

test.each([
  ["taken back", (cache: ApolloCache) => cache.removeOptimistic("rename")],
  ["confirmed", (cache: ApolloCache) => cache.batch({ update() {}, removeOptimistic: "rename" })],
])(
  "an optimistic result is told from the service's, and once it is %s one reading serves for both",
  (_how, end) => {
    const cache = createCache();
    const query = gql`
      query Name {
        me {
          id
          firstName
        }
      }
    `;
    const write = (firstName: string) =>
      cache.writeQuery({ query, data: { me: { __typename: "User", id: 1, firstName } } });
    const read = (optimistic: boolean) => cache.diff({ query, optimistic }).result;
    write("Ann");

    cache.recordOptimisticTransaction(() => write("Anne"), "rename");
    expect([read(false), read(true)]).toMatchObject([
      { me: { firstName: "Ann" } },
      { me: { firstName: "Anne" } },
    ]);
    end(cache);
    expect(read(false)).toBe(read(true));
  },
);

const answerWith = (assets: object) => ({
  me: {
    __typename: "User",
    id: 1,
    organization: {
      __typename: "Organization",
      id: 2,
      permissions: {
        __typename: "OrganizationPermissions",
        assets: { __typename: "OrganizationEntityPermissions", ...assets },
      },
    },
  },
});

test("queries for different fields of the same permissions don't overwrite each other", () => {
  const cache = createCache();
  const mayCreate = gql`
    query {
      me {
        id
        organization {
          id
          permissions {
            assets {
              create
            }
          }
        }
      }
    }
  `;
  const mayEdit = gql`
    query {
      me {
        id
        organization {
          id
          permissions {
            assets {
              edit
            }
          }
        }
      }
    }
  `;
  cache.writeQuery({ query: mayCreate, data: answerWith({ create: true }) });
  cache.writeQuery({ query: mayEdit, data: answerWith({ edit: false }) });
  expect(cache.readQuery({ query: mayCreate })).toEqual(answerWith({ create: true }));
});

test.each([
  ["with new messages it follows the older pages", [3, 4, 5], [1, 2, 3, 4, 5], "to 0"],
  ["after a gap it stands alone", [7, 8, 9], [7, 8, 9], "to 6"],
])("the newest page of a thread, asked for again: %s", (_case, fetched, shown, cursor) => {
  const cache = createCache();
  cache.writeQuery({ query: threadQuery, data: answerWithThread([1, 2, 3, 4], "to 0") });
  cache.writeQuery({ query: threadQuery, data: answerWithThread(fetched, `to ${(fetched[0] ?? 0) - 1}`) });
  expect(cache.readQuery({ query: threadQuery })).toEqual(answerWithThread(shown, cursor));
});
