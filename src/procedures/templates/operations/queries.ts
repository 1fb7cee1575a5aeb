import type { ApolloClient } from "@apollo/client";
import { whenAnswered } from "#/data/graphql/late/sendInTurn";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { IFormTemplateDetailsFormTemplateFragment } from "#/procedures/shared/FormTemplateDetailsFormTemplateFragment.generated";
import { FormTemplateDetailsQueryDocument } from "#/procedures/templates/operations/FormTemplateDetailsQuery.generated";
import { FormTemplateListQueryDocument } from "#/procedures/templates/operations/FormTemplateListQuery.generated";
import { WorkOrderFieldsFormAttachTemplateLoadTemplateQueryDocument } from "#/procedures/templates/operations/WorkOrderFieldsFormAttachTemplateLoadTemplateQuery.generated";

export type FormTemplate = IFormTemplateDetailsFormTemplateFragment;

export const useFormTemplateDetailsQuery = (variables: { id: number }) =>
  useZLQuery(FormTemplateDetailsQueryDocument, { variables });

const useMoreTemplates = makeMoreFactory(FormTemplateListQueryDocument, DEFAULT_PAGINATION_LIMIT_FETCH_MORE)(
  "me",
  "organization",
  "procedureTemplates",
);

export const useFormTemplateListQuery = (filters: { title: string }) =>
  useMoreTemplates(
    useZLQuery(FormTemplateListQueryDocument, {
      variables: { filters, pagination: { limit: DEFAULT_PAGINATION_LIMIT_FETCH_MORE, cursor: "" } },
    }),
  );

export const getEditingId = (templateId: number) => `template-${templateId}`;

/** Whoever leaves the editor by the back button doesn't wait until their last field is saved. */
export const whenTemplateSaved = (templateId: number) => whenAnswered(`${getEditingId(templateId)}/`);

/** Asks the service, as colleagues may have changed the cached template. If that fails, the cached one has to do. */
export async function loadTemplate(client: ApolloClient, id: number) {
  await whenTemplateSaved(id);
  const request = {
    query: WorkOrderFieldsFormAttachTemplateLoadTemplateQueryDocument,
    variables: { id },
  };
  return client
    .query({ ...request, fetchPolicy: "network-only" })
    .catch(() => client.query({ ...request, fetchPolicy: "cache-first" }));
}
