import type { ApolloCache } from "@apollo/client";
import { addToCachedLists } from "#/data/graphql/cachedLists";
import type { Errand } from "#/data/graphql/Errand";
import { createOnce, type SendableDraft } from "#/data/graphql/late/createOnce";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { ICreateFormTemplateInput } from "#/data/schema.generated";
import { ArchiveFormTemplateDocument } from "#/procedures/templates/operations/ArchiveFormTemplate.generated";
import { CopyFormToTemplateDocument } from "#/procedures/templates/operations/CopyFormToTemplate.generated";
import {
  CreateFormTemplateDocument,
  type ICreateFormTemplateMutation,
} from "#/procedures/templates/operations/CreateFormTemplate.generated";
import { FormTemplateListQueryDocument } from "#/procedures/templates/operations/FormTemplateListQuery.generated";
import type { IFormTemplateListTemplateFragment } from "#/procedures/templates/operations/FormTemplateListTemplate.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";

/** Gives the function that puts a template into the cached lists. */
function useAddToLists(place: "first" | "last") {
  const { organization } = useAuthUserRole();
  return (cache: ApolloCache, template?: IFormTemplateListTemplateFragment | null) => {
    if (!organization || !template || template.archivedAt) return;
    addToCachedLists(cache, template, {
      owner: { __typename: "Organization", id: organization.id },
      field: "procedureTemplates",
      goesBefore: () => place === "first",
    });
  };
}

async function findAlike({ form }: ICreateFormTemplateInput, errand: Errand) {
  const { me } = await errand.query(FormTemplateListQueryDocument, {
    filters: { title: form?.title },
    pagination: { limit: PAGE_SIZE },
  });
  return (me?.organization?.procedureTemplates?.data ?? []).filter(({ title }) => title === form?.title);
}

/** Gives the function that creates a draft's template, once. */
export function useCreateFormTemplate(draft: SendableDraft) {
  const add = useAddToLists("first");
  const archive = useArchiveFormTemplateMutation();
  const [create] = useZLMutation(CreateFormTemplateDocument, {
    update: (cache, { data }) => add(cache, data?.createFormTemplate?.form),
  });

  return (input: ICreateFormTemplateInput): Promise<{ data?: ICreateFormTemplateMutation }> => {
    const send = () => create({ variables: { input } });
    let newer: IFormTemplateListTemplateFragment | null | undefined;
    return createOnce(draft, input, {
      findAlike,
      send,
      // The service changes a template only field by field, so another one takes its place.
      async edit({ id: templateId }) {
        await archive({ variables: { templateId, archive: true } });
        const { data } = await send();
        newer = data?.createFormTemplate?.form;
        return data?.createFormTemplate;
      },
      toAnswer: (outcome, found) => ({ data: { createFormTemplate: { ...outcome, form: newer ?? found } } }),
    });
  };
}

export function useCopyFormToTemplateMutation() {
  const add = useAddToLists("first");
  return useZLMutation(CopyFormToTemplateDocument, {
    update: (cache, { data }) => add(cache, data?.copyFormToTemplate?.form),
  })[0];
}

/** A deleted template stays listed, marked as deleted, until the list is fetched anew. */
export function useArchiveFormTemplateMutation() {
  const add = useAddToLists("last");
  return useZLMutation(ArchiveFormTemplateDocument, {
    update: (cache, { data }) => add(cache, data?.archiveFormTemplate?.form),
  })[0];
}
