import { useTranslation } from "#/i18n/i18n";
import { getOnboardingDemoModeTutorial } from "#/layouts/onboarding";
import { getFormTemplateDetails } from "#/layouts/procedures";
import { DemoModeBanner } from "#/onboarding/shared/DemoModeBanner";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { FormTemplateListView } from "#/procedures/templates/list/FormTemplateListView";
import { TemplateSearch } from "#/procedures/templates/list/TemplateSearch";
import { useAuthUserRole } from "#/session/AuthUserContext";

export function FormTemplateListContainer({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const { organization } = useAuthUserRole();

  const explainDemo = () =>
    void navigation.push(
      componentId,
      getOnboardingDemoModeTutorial({
        title: t("onboarding::demoModeTutorials.procedureTutorial.title"),
        bulletPoints: ([1, 2, 3] as const).map((number) => ({
          title: t(`onboarding::demoModeTutorials.procedureTutorial.bulletPointTitle${number}`),
          subtext: t(`onboarding::demoModeTutorials.procedureTutorial.bulletPointSubtitle${number}`),
        })),
      }),
    );

  return (
    <TemplateSearch
      componentId={componentId}
      banner={organization?.demoMode?.enabled && <DemoModeBanner onPress={explainDemo} />}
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
