/*
 * Holds what differs between the two kinds of things a team can be in charge of, so that lists,
 * pickers and actions are written once and look it up by kind. It also builds the variables of the
 * mutation that edits them, with ids for one kind per call.
 */
import { getAssetDetails } from "#/layouts/assets";
import { getLocationDetails } from "#/layouts/locations";
import {
  getTeamAssetList,
  getTeamLocationList,
  getTeamManageAssets,
  getTeamManageLocations,
} from "#/layouts/teams";
import type { IEditTeamResponsibilitiesMutationVariables } from "#/people/teams/data/EditTeamResponsibilities.generated";
import { AssetPlaceholder, LocationPlaceholder } from "#/ui/illustrations/placeholders";

/** Also the name of the team's field that holds them. */
export type Responsibility = "assets" | "locations";

/**
 * `as const` keeps the entity names as literal types, so they can index the labels. Both entries
 * need the same keys, since callers read them through a `kind` known only at run time.
 */
export const responsibilities = {
  assets: {
    entity: "asset",
    placeholder: AssetPlaceholder,
    assignButtonId: "AssignAssets",
    getDetails: getAssetDetails,
    getList: getTeamAssetList,
    getManage: getTeamManageAssets,
  },
  locations: {
    entity: "location",
    placeholder: LocationPlaceholder,
    assignButtonId: "AssignLocations",
    getDetails: getLocationDetails,
    getList: getTeamLocationList,
    getManage: getTeamManageLocations,
  },
} as const;

/** The answer contains only the list that is changed. */
export const getResponsibilityVariables = (
  teamId: number,
  kind: Responsibility,
  { add, remove }: { add?: number[]; remove: number[] },
): IEditTeamResponsibilitiesMutationVariables => ({
  input:
    kind === "assets"
      ? { teamId, addAssetIds: add, removeAssetIds: remove }
      : { teamId, addLocationIds: add, removeLocationIds: remove },
  includeAssets: kind === "assets",
  includeLocations: kind === "locations",
});
