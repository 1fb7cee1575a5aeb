import { useZLQuery } from "#/data/graphql/useZLQuery";
import { TagListQueryDocument } from "#/settings/categories/TagListQuery.generated";

export const useTagListQuery = () => useZLQuery(TagListQueryDocument);
