import { useZLQuery } from "#/data/graphql/useZLQuery";
import { TagListQueryDocument } from "#/settings/shared/TagListQuery.generated";

export const useTagListQuery = () => useZLQuery(TagListQueryDocument, { fetchPolicy: "cache-and-network" });
