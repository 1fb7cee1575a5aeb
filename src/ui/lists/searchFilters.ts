import { getPlaceName, type Place } from "#/data/pickedEntities";
import { getFullName } from "#/i18n/names";
import { makeSearch } from "#/i18n/strings";

type Text = string | null | undefined;

/** Whether one of the texts contains the query. */
const contains = (query: string, ...texts: Text[]): boolean => texts.some(makeSearch(query));

interface Named {
  name?: Text;
}

interface Archivable extends Named {
  archivedAt?: unknown;
}

interface Location extends Archivable {
  address?: Text;
}

interface Asset extends Archivable {
  location?: Named | null;
}

interface User {
  firstName?: Text;
  lastName?: Text;
}

interface Labelled {
  label: string;
}

interface Option {
  text: string;
}

interface WorkRequest {
  title?: Text;
  asset?: Place | null;
  location?: Place | null;
}

export const filterLocations = <Item extends Location>(locations: readonly Item[], query: string): Item[] =>
  locations.filter(({ archivedAt, name, address }) => !archivedAt && contains(query, name, address));

export const filterAssets = <Item extends Asset>(assets: readonly Item[], query: string): Item[] =>
  assets.filter(({ archivedAt, name, location }) => !archivedAt && contains(query, name, location?.name));

export const filterVendors = <Item extends Archivable>(vendors: readonly Item[], query: string): Item[] =>
  vendors.filter(({ archivedAt, name }) => !archivedAt && contains(query, name));

export const filterTeams = <Item extends Named>(teams: readonly Item[], query: string): Item[] =>
  teams.filter(({ name }) => contains(query, name));

export const makeFilterTeams =
  (query: string) =>
  ({ name }: Named): boolean =>
    contains(query, name);

export const makeFilterUser =
  (query: string) =>
  (user: User): boolean =>
    contains(query, getFullName(user));

export const filterUsers = <Item extends User>(users: readonly Item[], query: string): Item[] =>
  users.filter(makeFilterUser(query));

const makeFilterOptions =
  (query: string) =>
  ({ text }: Option): boolean =>
    contains(query, text);

export const filterOptions = <Item extends Option>(options: readonly Item[], query: string): Item[] =>
  options.filter(makeFilterOptions(query));

export const filterTags = <Item extends Labelled>(tags: readonly Item[], query: string): Item[] =>
  tags.filter(({ label }) => contains(query, label));

export const filterEntityTypes = filterTags;

export const filterWorkRequests = <Item extends WorkRequest>(
  workRequests: readonly Item[],
  query: string,
): { workRequests: Item[]; queryUsed: string } => ({
  workRequests: workRequests.filter(({ title, asset, location }) =>
    contains(query, title, getPlaceName(asset, location)),
  ),
  queryUsed: query.toLowerCase(),
});
