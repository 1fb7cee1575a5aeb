import { useTranslation } from "#/i18n/i18n";
import { getOnboardingOrgIndustry } from "#/layouts/onboarding";
import { NextBar } from "#/onboarding/flow/NextBar";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { PageNote } from "#/onboarding/flow/PageNote";
import { usePictureStep } from "#/onboarding/flow/usePictureStep";
import { useCustomizationStep } from "#/onboarding/organization/customize/useCustomizationStep";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { PictureInput } from "#/ui/pictures/PictureInput";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function OrgImageContainer({ componentId }: ComponentProps) {
  const { t } = useTranslation();
  const { organization, query, submitting, onSubmit } = useCustomizationStep({
    componentId,
    tag: "Onboarding::OrgImageContainer",
    onNext: () => navigation.push(componentId, getOnboardingOrgIndustry()),
  });
  const { imageSrc: img, isUploading, input } = usePictureStep(organization?.img);

  return (
    <StandardQueryHandlerContainer {...query}>
      {() =>
        organization && (
          <OnboardingPage
            isLocked={submitting}
            title={t("onboarding::actions.addOrgLogo", { organization: organization.name })}
            footer={
              <NextBar
                percentageComplete={65}
                disabled={submitting || isUploading}
                onPress={() => onSubmit(img ? { img } : null)}
              />
            }
          >
            <PictureInput {...input} type="ORGANIZATION" />
            <PageNote>{t("onboarding::titles.onboardingOrgImage")}</PageNote>
          </OnboardingPage>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
