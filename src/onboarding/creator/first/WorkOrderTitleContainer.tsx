import { IOnboardingStep } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getOnboardingWorkOrderImages } from "#/layouts/onboarding";
import { useCreateFromTitle } from "#/onboarding/creator/useCreateFromTitle";
import { NextBar } from "#/onboarding/flow/NextBar";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { useFinishOnboarding } from "#/onboarding/flow/useFinishOnboarding";
import { getIndustryExamples2 } from "#/onboarding/organization/getIndustryExamples2";
import { IndustryType } from "#/onboarding/organization/industries";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { AutoFocusInputProvider } from "#/ui/inputs/AutoFocusInputProvider";
import { UnderlineTextInput } from "#/ui/inputs/UnderlineTextInput";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

const TAG = "Onboarding::WorkOrderTitleContainer";

export function WorkOrderTitleContainer({ componentId }: ComponentProps) {
  const { t, labels } = useTexts();
  const { data, ...query } = useOrganizationFormQuery();
  const { create, input } = useCreateFromTitle(IOnboardingStep.CreatorCreateWorkOrderFlow, `${TAG}::Submit`);
  const { skip } = useFinishOnboarding(TAG);
  const { submitting, submit } = useSubmission();
  useNavigationButtonPress(() => void submit(skip), componentId, "Skip");

  const organization = data?.me?.organization;
  const examples = getIndustryExamples2(t, organization?.industry?.id ?? IndustryType.NONE).join(", ");

  const onSubmit = () =>
    void submit(async () => {
      const workOrderId = await create();
      if (workOrderId) await navigation.push(componentId, getOnboardingWorkOrderImages(workOrderId));
    });

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        organization && (
          <OnboardingPage
            isLocked={submitting}
            title={t("onboarding::titles.onboardingWorkOrderTitle", {
              workOrder: labels.workOrder.toLowerCase(),
            })}
            footer={<NextBar percentageComplete={30} disabled={submitting} onPress={onSubmit} />}
          >
            <AutoFocusInputProvider componentId={componentId} autoFocus>
              {(inputRef) => (
                <UnderlineTextInput
                  {...input}
                  inputRef={inputRef}
                  editable={!submitting}
                  placeholder={t("work-requests-form::placeholders.title")}
                  hintText={t("onboarding::hintText", { examples })}
                  returnKeyType="next"
                  onSubmitEditing={onSubmit}
                />
              )}
            </AutoFocusInputProvider>
          </OnboardingPage>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
