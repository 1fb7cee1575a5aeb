import type { ApolloCache } from "@apollo/client";
import { addToCachedLists } from "#/data/graphql/cachedLists";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { ArchiveFormTemplateDocument } from "#/procedures/templates/operations/ArchiveFormTemplate.generated";
import { CopyFormToTemplateDocument } from "#/procedures/templates/operations/CopyFormToTemplate.generated";
import { CreateFormTemplateDocument } from "#/procedures/templates/operations/CreateFormTemplate.generated";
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

export function useCreateFormTemplateMutation() {
  const add = useAddToLists("first");
  return useZLMutation(CreateFormTemplateDocument, {
    update: (cache, { data }) => add(cache, data?.createFormTemplate?.form),
  })[0];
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
