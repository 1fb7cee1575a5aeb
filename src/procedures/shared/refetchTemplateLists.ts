import { refetchShown } from "#/data/graphql/refetchShown";

/** For a procedure that was also saved as a template: the answer doesn't bring that one. */
export const refetchTemplateLists = (): Promise<void> => refetchShown("FormTemplateListQuery");
