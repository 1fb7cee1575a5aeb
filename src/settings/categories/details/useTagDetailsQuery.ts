import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  type ITagDetailsQueryVariables,
  TagDetailsQueryDocument,
} from "#/settings/categories/details/TagDetailsQuery.generated";

export const useTagDetailsQuery = (variables: ITagDetailsQueryVariables) =>
  useZLQuery(TagDetailsQueryDocument, { variables });
