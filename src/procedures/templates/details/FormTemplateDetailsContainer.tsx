/*
 * Loads a template by its id and shows its details once the query handler lets the content
 * through. The remaining query state goes to that handler, and NotForRequesters wraps it all.
 */
import type { PropsOf } from "#/layouts/screens";
import { FormTemplateDetailsContainerInternal } from "#/procedures/templates/details/FormTemplateDetailsContainerInternal";
import { useFormTemplateDetailsQuery } from "#/procedures/templates/operations/queries";
import { NotForRequesters } from "#/ui/query/NotForRequesters";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"screens.formtemplate.details">;

export function FormTemplateDetailsContainer({ componentId, formTemplateId }: Props) {
  const { data, ...query } = useFormTemplateDetailsQuery({ id: formTemplateId });
  // The id is compared because a result for another template must not be shown here; until it
  // matches, the content stays empty.
  return (
    <NotForRequesters>
      <StandardQueryHandlerContainer componentId={componentId} {...query}>
        {() =>
          data?.formTemplate?.id === formTemplateId && (
            <FormTemplateDetailsContainerInternal componentId={componentId} template={data.formTemplate} />
          )
        }
      </StandardQueryHandlerContainer>
    </NotForRequesters>
  );
}
