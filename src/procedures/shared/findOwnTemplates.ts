import type { Errand } from "#/data/graphql/Errand";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { persistor } from "#/data/store/store";
import { FormTemplateListQueryDocument } from "#/procedures/templates/operations/FormTemplateListQuery.generated";

/** The person's own: the list comes by title, and hundreds may have this one in theirs. */
export async function findOwnTemplates(title: string | null | undefined, errand: Errand) {
  const { me } = await errand.query(FormTemplateListQueryDocument, {
    filters: { title: title?.trim(), creatorId: persistor.getPersonId() },
    pagination: { limit: PAGE_SIZE },
  });
  return me?.organization?.procedureTemplates?.data ?? [];
}
