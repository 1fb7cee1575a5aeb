/*
 * Puts an edit button above the additional information on a template. The template arrives
 * complete in the screen's props and is not queried here, so the display depends on what the
 * opener passed along.
 */
import { getEditFormTemplate } from "#/layouts/procedures";
import type { PropsOf } from "#/layouts/screens";
import { FormTemplateMoreInfoView } from "#/procedures/templates/details/FormTemplateMoreInfoView";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";

type Props = PropsOf<"screens.formtemplate.moreinfo">;

export const FormTemplateMoreInfoContainer = ({ componentId, formTemplate }: Props) => (
  <>
    <DetailsButtons
      componentId={componentId}
      editButtonId="GoToFormTemplateEdit"
      canEdit={formTemplate.canEdit}
      getEditLayout={() => getEditFormTemplate(formTemplate.id)}
      options={[]}
    />
    <FormTemplateMoreInfoView formTemplate={formTemplate} />
  </>
);
