import { type ApolloCache, isReference, type Reference, type StoreObject } from "@apollo/client";
import { getGraphQLClient } from "#/data/graphql/client";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { modifyLists } from "#/data/graphql/late/lateAnswers";

interface Identity {
  __typename?: string;
  id: number | string;
}

/** All cached lists of one field, whatever their arguments: pages with `data`, or plain arrays. */
interface Lists {
  /** Who has the field: `{ __typename: "Organization", id }`. */
  owner: Identity;
  /** As the schema names it, not its alias. */
  field: string;
}

/** The lists that the current organization has under the field. */
export const getOrganizationLists = (field: string): Lists => ({
  owner: { __typename: "Organization", id: getCurrentOrganizationId() ?? 0 },
  field,
});

interface Placement<Args> {
  /**
   * Asked of each list, with the arguments under which it is cached: under a `@connection`, those of its `filter`. By
   * default it belongs in all.
   */
  belongs?: (args: Partial<Args>) => boolean;
  /** The entity goes before the first row for which this holds, else to the end. By default it goes first. */
  goesBefore?: (readRow: <Value>(field: string) => Value | undefined) => boolean;
}

/**
 * After a create, copy or restore: puts a cached entity into the lists in which it belongs, once. The mutation must
 * have asked for all that their rows show. When a further page brings it again, `makeMoreFactory` leaves that one out.
 * Only the service knows whether a search finds it: searched lists are asked for again.
 */
export function addToCachedLists<Args>(
  cache: ApolloCache,
  entity: Identity,
  { belongs = () => true, goesBefore = () => true, ...lists }: Lists & Placement<Args>,
): void {
  const __ref = identify(cache, entity);
  const searched = new Set<string>();
  changeLists(cache, lists, (rows, { storeFieldName, readField }) => {
    const args = parseArguments(storeFieldName);
    if (rows.some((row) => row?.__ref === __ref) || !belongs(args)) return rows;
    if (isSearch(args)) {
      searched.add(storeFieldName);
      return rows;
    }
    const next = rows.findIndex((row) => row && goesBefore((field) => readField(field, row)));
    const place = next < 0 ? rows.length : next;
    return [...rows.slice(0, place), { __ref }, ...rows.slice(place)];
  });
  if (searched.size > 0) void askAgain(lists, searched);
}

const isSearch = ({ filters }: { filters?: { searchQuery?: string; title?: string } }): boolean =>
  !!(filters?.searchQuery ?? filters?.title)?.trim();

/** Refreshes whatever shows one of the lists. */
async function askAgain({ owner, field }: Lists, names: ReadonlySet<string>): Promise<void> {
  const client = await getGraphQLClient();
  const updateCache = (cache: ApolloCache) =>
    void cache.modify({
      id: identify(cache, owner),
      fields: {
        [field]: (list, { storeFieldName, INVALIDATE }) => (names.has(storeFieldName) ? INVALIDATE : list),
      },
    });
  await client.refetchQueries({ updateCache }).catch(() => {
    // The screens keep what they show until their next refresh.
  });
}

/**
 * After a delete; after a move, `belongs` names the lists that keep it. The entity itself stays in the cache: its
 * details still show it, and offer to restore it.
 */
export function removeFromCachedLists<Args>(
  cache: ApolloCache,
  entity: Identity,
  { belongs = () => false, ...lists }: Lists & Pick<Placement<Args>, "belongs">,
): void {
  const __ref = identify(cache, entity);
  changeLists(cache, lists, (rows, { storeFieldName }) => {
    if (belongs(parseArguments(storeFieldName))) return rows;
    const kept = rows.filter((row) => row?.__ref !== __ref);
    return kept.length === rows.length ? rows : kept;
  });
}

/** Takes a deleted entity out of the lists, and puts any other one in. */
export function updateCachedLists<Args>(
  cache: ApolloCache,
  entity: (Identity & { archivedAt?: string | null }) | null | undefined,
  lists: Lists & Placement<Args>,
): void {
  if (!entity) return;
  if (entity.archivedAt) removeFromCachedLists(cache, entity, { owner: lists.owner, field: lists.field });
  else addToCachedLists(cache, entity, lists);
}

function identify(cache: ApolloCache, { __typename, id }: Identity): string {
  const key = cache.identify({ __typename, id });
  if (!key) throw new Error(`The cache can't know ${id} without its __typename.`);
  return key;
}

/** The cache keeps a field's arguments only in its key: `parts({"filters":{}})`. */
const parseArguments = (storeFieldName: string) => JSON.parse(/\{.*\}/s.exec(storeFieldName)?.[0] ?? "{}");

type Rows = readonly (Reference | null)[];

interface ListDetails {
  storeFieldName: string;
  readField: <Value>(field: string, from: Reference) => Value | undefined;
}

/** Works on references: reading and writing the rows themselves takes a phone a second for every thousand. */
function changeLists(
  cache: ApolloCache,
  { owner, field }: Lists,
  change: (rows: Rows, details: ListDetails) => Rows,
): void {
  modifyLists(cache, {
    id: identify(cache, owner),
    field,
    change(list: Rows | Reference | (StoreObject & { data?: Rows }) | null, details) {
      if (!list || isReference(list)) return list;
      if (isRows(list)) return change(list, details);
      const data = list.data && change(list.data, details);
      return data === list.data ? list : { ...list, data };
    },
  });
}

const isRows = (list: object): list is Rows => Array.isArray(list);
