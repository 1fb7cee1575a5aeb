import type { ApolloCache } from "@apollo/client";
import { addToCachedLists } from "#/data/graphql/cachedLists";
import { createOnce, isNamed, type SendableDraft } from "#/data/graphql/late/createOnce";
import { useSentNote } from "#/data/graphql/late/useSentNote";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { ICopyFormToTemplateInput, ICreateFormTemplateInput } from "#/data/schema.generated";
import { findOwnTemplates } from "#/procedures/shared/findOwnTemplates";
import { ArchiveFormTemplateDocument } from "#/procedures/templates/operations/ArchiveFormTemplate.generated";
import {
  CopyFormToTemplateDocument,
  type ICopyFormToTemplateMutation,
} from "#/procedures/templates/operations/CopyFormToTemplate.generated";
import {
  CreateFormTemplateDocument,
  type ICreateFormTemplateMutation,
} from "#/procedures/templates/operations/CreateFormTemplate.generated";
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

/** Gives the function that creates a draft's template, once. */
export function useCreateFormTemplate(draft: SendableDraft) {
  const add = useAddToLists("first");
  const archive = useArchiveFormTemplateMutation();
  const [create] = useZLMutation(CreateFormTemplateDocument, {
    update: (cache, { data }) => add(cache, data?.createFormTemplate?.form),
  });

  return (input: ICreateFormTemplateInput): Promise<{ data?: ICreateFormTemplateMutation }> =>
    createOnce(draft, input, {
      findAlike: async ({ form }, errand) =>
        (await findOwnTemplates(form?.title, errand)).filter(isNamed(form?.title)),
      send: () => create({ variables: { input } }),
      // The service changes a template only field by field.
      async remove({ id: templateId }) {
        const { data } = await archive({ variables: { templateId, archive: true } });
        return data?.archiveFormTemplate;
      },
      toAnswer: (outcome, form) => ({ data: { createFormTemplate: { ...outcome, form } } }),
    });
}

/** Gives the function that makes a template of the procedure with this title, once. */
export function useCopyFormToTemplate(title: string) {
  const add = useAddToLists("first");
  const note = useSentNote();
  const [copy] = useZLMutation(CopyFormToTemplateDocument, {
    update: (cache, { data }) => add(cache, data?.copyFormToTemplate?.form),
  });
  return (input: ICopyFormToTemplateInput): Promise<{ data?: ICopyFormToTemplateMutation }> =>
    createOnce(note, input, {
      // The service names the copy after the original.
      findAlike: (_, errand) => findOwnTemplates(title, errand),
      send: () => copy({ variables: { input } }),
      toAnswer: (outcome, form) => ({ data: { copyFormToTemplate: { ...outcome, form } } }),
    });
}

/** A deleted template stays listed, marked as deleted, until the list is fetched anew. */
export function useArchiveFormTemplateMutation() {
  const add = useAddToLists("last");
  return useZLMutation(ArchiveFormTemplateDocument, {
    update: (cache, { data }) => add(cache, data?.archiveFormTemplate?.form),
  })[0];
}
