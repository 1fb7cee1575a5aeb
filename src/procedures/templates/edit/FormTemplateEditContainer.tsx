/*
 * Loads the template to be edited and mounts the live editor once its data is there. Loading and
 * errors are left to the query handler.
 */
import type { PropsOf } from "#/layouts/screens";
import { LiveTemplateEditor } from "#/procedures/templates/edit/LiveTemplateEditor";
import { useFormTemplateDetailsQuery } from "#/procedures/templates/operations/queries";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

type Props = PropsOf<"screens.formtemplate.edit">;

export function FormTemplateEditContainer({ componentId, formTemplateId }: Props) {
  const { data, ...query } = useFormTemplateDetailsQuery({ id: formTemplateId });
  // The editor is mounted only for the template asked for, so edits can't start from the data of
  // another one.
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        data?.formTemplate?.id === formTemplateId && (
          <LiveTemplateEditor componentId={componentId} template={data.formTemplate} />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
