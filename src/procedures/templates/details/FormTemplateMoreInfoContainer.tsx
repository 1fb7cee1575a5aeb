import { getEditFormTemplate } from "#/layouts/procedures";
import type { ScreenProps } from "#/layouts/screens";
import type { ComponentProps } from "#/platform/navigation/types";
import { FormTemplateMoreInfoView } from "#/procedures/templates/details/FormTemplateMoreInfoView";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";

type Props = ScreenProps["screens.formtemplate.moreinfo"] & ComponentProps;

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
