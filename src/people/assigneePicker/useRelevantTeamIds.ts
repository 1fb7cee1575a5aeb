import { useZLQuery } from "#/data/graphql/useZLQuery";
import { RelevantTeamsQueryDocument } from "#/people/assigneePicker/RelevantTeamsQuery.generated";

/** The teams in charge of the asset or the location; empty until they are loaded. */
export function useRelevantTeamIds(assetId?: number | null, locationId?: number | null): Set<number> {
  const { data } = useZLQuery(RelevantTeamsQueryDocument, {
    variables: {
      assetId: assetId ?? 0,
      locationId: locationId ?? 0,
      shouldFetchAsset: !!assetId,
      shouldFetchLocation: !!locationId,
    },
    skip: !assetId && !locationId,
  });
  return new Set([...(data?.asset?.teams ?? []), ...(data?.location?.teams ?? [])].map(({ id }) => id));
}
