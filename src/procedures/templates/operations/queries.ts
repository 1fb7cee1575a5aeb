import type { ApolloClient } from "@apollo/client";
import { whenAnswered } from "#/data/graphql/late/sendInTurn";
import { makeMoreFactory } from "#/data/graphql/makeMoreFactory";
import { DEFAULT_PAGINATION_LIMIT_FETCH_MORE } from "#/data/graphql/pagination";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { FormTemplateForm } from "#/data/store/formTemplateForm";
import type { IFormTemplateDetailsFormTemplateFragment } from "#/procedures/shared/FormTemplateDetailsFormTemplateFragment.generated";
import { toProcedureForm } from "#/procedures/shared/formItems";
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

/**
 * A template as the procedure of a work order's form. Asks the service, as colleagues may have changed the cached
 * template. If that fails, the cached one has to do.
 */
export async function loadProcedure(client: ApolloClient, id: number): Promise<FormTemplateForm | undefined> {
  await whenTemplateSaved(id);
  const request = {
    query: WorkOrderFieldsFormAttachTemplateLoadTemplateQueryDocument,
    variables: { id },
  };
  const { data } = await client
    .query({ ...request, fetchPolicy: "network-only" })
    .catch(() => client.query({ ...request, fetchPolicy: "cache-first" }));
  return data?.formTemplate ? toProcedureForm(data.formTemplate) : undefined;
}
