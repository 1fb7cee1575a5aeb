import type { ApolloClient } from "@apollo/client";
import { loadAll } from "#/data/graphql/loadAll";
import { VendorDetailsAssetsQueryDocument } from "#/people/vendors/data/VendorDetailsAssetsQuery.generated";
import { VendorDetailsLocationsQueryDocument } from "#/people/vendors/data/VendorDetailsLocationsQuery.generated";
import type { VendorChanges } from "#/people/vendors/form/vendorValues";

// A vendor's locations and assets are saved as whole sets: whoever knew only their first page would remove the others.

export const loadAllLocations = (apollo: ApolloClient, id: number) =>
  loadAll(async (pagination) => {
    const { data } = await apollo.query({
      query: VendorDetailsLocationsQueryDocument,
      variables: { id, pagination },
      fetchPolicy: "no-cache",
    });
    return data.vendor?.locations;
  });

export const loadAllAssets = (apollo: ApolloClient, id: number) =>
  loadAll(async (pagination) => {
    const { data } = await apollo.query({
      query: VendorDetailsAssetsQueryDocument,
      variables: { id, pagination },
      fetchPolicy: "no-cache",
    });
    return data.vendor?.assets;
  });

/** Those that the person has changed, as the service has them now. */
export async function loadChangedLinks(
  apollo: ApolloClient,
  id: number,
  { locations, assets }: VendorChanges,
) {
  return {
    ...(locations && { locations: await loadAllLocations(apollo, id) }),
    ...(assets && { assets: await loadAllAssets(apollo, id) }),
  };
}
