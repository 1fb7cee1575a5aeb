import { getFormTemplateDetails } from "#/layouts/procedures";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { FormTemplateListView } from "#/procedures/templates/list/FormTemplateListView";
import { TemplateSearch } from "#/procedures/templates/list/TemplateSearch";

export function FormTemplateListContainer({ componentId }: ComponentProps) {
  return (
    <TemplateSearch
      componentId={componentId}
      banner={<DemoModeBannerContainer componentId={componentId} tutorial="procedureTutorial" />}
    >
      {(found) => (
        <FormTemplateListView
          {...found}
          onOpen={(id) => void navigation.push(componentId, getFormTemplateDetails(id))}
        />
      )}
    </TemplateSearch>
  );
}
