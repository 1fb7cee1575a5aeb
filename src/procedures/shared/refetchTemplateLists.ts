import { refetchShown } from "#/data/graphql/refetchShown";

/** To be called after a procedure was also saved as a template: the answer doesn't hold the template. */
export const refetchTemplateLists = (): Promise<void> => refetchShown("FormTemplateListQuery");
