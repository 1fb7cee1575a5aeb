import { use } from "react";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { NextBar } from "#/onboarding/flow/NextBar";
import { openStep } from "#/onboarding/flow/openNextRoot";
import { OnboardingFeaturesView } from "#/onboarding/organization/OnboardingFeaturesView";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext } from "#/session/AuthUserContext";
import { useOrganizationFormQuery } from "#/settings/shared/useOrganizationFormQuery";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function OnboardingFeaturesContainer({ componentId }: ComponentProps) {
  const authUser = use(AuthUserContext);
  const { data, ...query } = useOrganizationFormQuery();
  const me = data?.me;

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        me?.organization && (
          <OnboardingFormLayout
            noHorizontalPadding
            footer={
              <NextBar
                percentageComplete={80}
                onPress={() => void openStep(me.nextOnboardingStep, authUser)}
              />
            }
          >
            <OnboardingFormLayout.NotificationSpacer />
            <OnboardingFeaturesView industry={me.organization.industry?.id} />
          </OnboardingFormLayout>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
