import type { IDetailsThumbnailFragment } from "#/data/fragments/DetailsThumbnail.generated";
import type {
  IAssetType,
  IFileAttachment,
  IMeter,
  IPart,
  IPartType,
  ITag,
  ITeam,
  IUser,
  IVendor,
} from "#/data/schema.generated";

/** What screens hand each other of an entity: enough to show it in a list and to send its id. */
export interface NamedEntity {
  id: number;
  name: string;
}

/** A location or an asset. Many buildings have a room of the same name, and many machines a part. */
export interface Place extends NamedEntity {
  parent?: Place | null;
}

/** Its own name, and those of all that lies above it. */
export const getPlaceNames = (place: Place | null | undefined): string[] =>
  place ? [place.name, ...getPlaceNames(place.parent)].filter(Boolean) : [];

export const getPlaceName = (...places: (Place | null | undefined)[]): string =>
  places.flatMap(getPlaceNames).join(", ");

export interface PlacedEntity {
  name: string;
  parent?: Place | null;
  asset?: Place | null;
  location?: Place | null;
}

/** Tells it from others of its name, where nothing else on the screen does. */
export function getNameAndPlace({ name, parent, asset, location }: PlacedEntity): string {
  const place = getPlaceName(parent, asset, location);
  return place ? `${name} (${place})` : name;
}

interface Pictured {
  thumbnail?: IDetailsThumbnailFragment | null;
}

export type PickedLocation = Place & Pictured & { __typename?: "Location" };

export type PickedAsset = Place &
  Pictured & {
    __typename?: "Asset";
    location?: (Place & { __typename?: "Location" }) | null;
  };

export type PickedPart = NamedEntity &
  Pictured &
  Pick<IPart, "__typename"> &
  Partial<Pick<IPart, "area" | "availableQuantity" | "unitCost" | "minimumQuantity">> & {
    location?: Place | null;
  };

export type PickedVendor = NamedEntity & Pictured & Pick<IVendor, "__typename" | "color">;

export type PickedTag = Pick<ITag, "__typename" | "id" | "label">;

export type PickedAssetType = Pick<IAssetType, "__typename" | "id" | "label">;

export type PickedPartType = Pick<IPartType, "__typename" | "id" | "label">;

export type PickedMeter = Pick<IMeter, "__typename" | "id" | "name" | "unit"> & {
  asset?: Place | null;
  location?: Place | null;
};

export type PickedUser = Pick<IUser, "id" | "firstName" | "lastName" | "img"> & { __typename: "User" };

export type PickedTeam = Pick<ITeam, "id" | "name" | "color" | "img"> & { __typename: "Team" };

/** A user and a team may have the same id: the type's name tells them apart. */
export type Assignee = PickedUser | PickedTeam;

export type FileOfEntity = Pick<IFileAttachment, "id" | "fileName" | "mimeType" | "originalUrl">;

export const toPickedUser = (user: Omit<PickedUser, "__typename">): PickedUser => ({
  ...user,
  __typename: "User",
});
export const toPickedTeam = (team: Omit<PickedTeam, "__typename">): PickedTeam => ({
  ...team,
  __typename: "Team",
});
