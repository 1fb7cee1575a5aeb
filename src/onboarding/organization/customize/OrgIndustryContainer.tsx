import { use, useState } from "react";
import { IOnboardingStep } from "#/data/schema.generated";
import { openStep } from "#/onboarding/flow/openNextRoot";
import { useSetupAnimation } from "#/onboarding/flow/useSetupAnimation";
import { getIndustrySettings } from "#/onboarding/organization/customize/featureSettings";
import { OrgIndustryView } from "#/onboarding/organization/customize/OrgIndustryView";
import { useCustomizationStep } from "#/onboarding/organization/customize/useCustomizationStep";
import { IndustryType } from "#/onboarding/organization/industries";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext } from "#/session/AuthUserContext";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function OrgIndustryContainer({ componentId }: ComponentProps) {
  const authUser = use(AuthUserContext);
  const playSetup = useSetupAnimation("Onboarding::OrgIndustryContainer");
  const { organization, query, submitting, onSubmit } = useCustomizationStep({
    componentId,
    tag: "Onboarding::IndustryTypeContainer",
    async onNext(step) {
      // The flow for several work orders plays the set-up animation at its own end.
      if (step !== IOnboardingStep.CreatorCreateMultipleWorkOrderFlow) await playSetup();
      await openStep(step, authUser);
    },
  });
  const [chosen, setChosen] = useState<IndustryType>();
  const industryTypeId = chosen ?? organization?.industry?.id ?? IndustryType.NONE;
  const changes = { industryTypeId, settings: getIndustrySettings(industryTypeId) };

  return (
    <StandardQueryHandlerContainer {...query}>
      {() =>
        organization && (
          <OrgIndustryView
            selected={industryTypeId}
            submitting={submitting}
            onSelect={setChosen}
            onSubmit={() => onSubmit(industryTypeId ? changes : null)}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
