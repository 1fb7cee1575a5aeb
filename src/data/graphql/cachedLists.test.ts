import { gql, type TypedDocumentNode } from "@apollo/client";
import { expect, test } from "vitest";
import { addToCachedLists, removeFromCachedLists } from "#/data/graphql/cachedLists";
import { createCache } from "#/data/graphql/createCache";

interface Args {
  filters: { locationId?: number };
}
const owner = { __typename: "Organization", id: 1 };
const part = (id: number, name: string) => ({ __typename: "Part", id, name });
const lists = { owner, field: "parts" };

const query: TypedDocumentNode<
  { organization: typeof owner & { rows: { __typename: string; data: ReturnType<typeof part>[] } } },
  Args
> = gql`
  query Parts($filters: Filters) {
    organization {
      id
      rows: parts(filters: $filters) {
        data {
          id
          name
        }
      }
    }
  }
`;

test("an entity enters only the lists in which it belongs, once and at its place, and leaves them all", () => {
  const cache = createCache();
  const write = (filters: Args["filters"], data: ReturnType<typeof part>[]) =>
    cache.writeQuery({
      query,
      variables: { filters },
      data: { organization: { ...owner, rows: { __typename: "PaginatedParts", data } } },
    });
  const read = (filters: Args["filters"]) =>
    cache.readQuery({ query, variables: { filters } })?.organization.rows.data.map(({ name }) => name);
  const belt = part(2, "Belt");
  write({}, [part(1, "Axle"), part(3, "Chain")]);
  write({ locationId: 7 }, [belt]);
  write({ locationId: 8 }, []);
  const readAll = () => [read({}), read({ locationId: 7 }), read({ locationId: 8 })];

  addToCachedLists<Args>(cache, belt, {
    ...lists,
    belongs: ({ filters }) => (filters?.locationId ?? 7) === 7,
    goesBefore: (readRow) => belt.name < (readRow<string>("name") ?? ""),
  });
  expect(readAll()).toEqual([["Axle", "Belt", "Chain"], ["Belt"], []]);

  removeFromCachedLists(cache, belt, lists);
  expect(readAll()).toEqual([["Axle", "Chain"], [], []]);
});
