import { IOrganizationFlagState } from "#/data/schema.generated";
import { useOrganizationFlags } from "#/session/organizationFlags";

type Flags = Pick<ReturnType<typeof useOrganizationFlags>, "partsInventoryModule">;

/** Decides both whether the form shows parts and whether it can require them. True while the flags load. */
export const isPartsModuleAvailable = ({ partsInventoryModule: flag }: Flags): boolean =>
  flag?.enabled !== false && flag?.state !== IOrganizationFlagState.Hide;
