import { use, useState } from "react";
import { openStep } from "#/onboarding/flow/openNextRoot";
import {
  CHECKED,
  type FeatureId,
  ORGANIZATION_FEATURE_IDS,
} from "#/onboarding/organization/customize/featureSettings";
import { PickFeaturesView } from "#/onboarding/organization/customize/PickFeaturesView";
import { useCustomizationStep } from "#/onboarding/organization/customize/useCustomizationStep";
import type { ComponentProps } from "#/platform/navigation/types";
import { AuthUserContext } from "#/session/AuthUserContext";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function PickFeaturesContainer({ componentId }: ComponentProps) {
  const authUser = use(AuthUserContext);
  const { organization, query, submitting, onSubmit } = useCustomizationStep({
    componentId,
    tag: "Onboarding::PickFeaturesContainer",
    onNext: (step) => openStep(step, authUser),
  });
  const [changed, setChanged] = useState<Partial<Record<FeatureId, string>>>({});
  // Settings without a value are left out: the service would refuse them.
  const settings = ORGANIZATION_FEATURE_IDS.flatMap((id) => {
    const value = changed[id] ?? organization?.settings?.find((setting) => setting.id === id)?.value;
    return typeof value === "string" ? { id, value } : [];
  });

  return (
    <StandardQueryHandlerContainer {...query}>
      {() =>
        organization && (
          <PickFeaturesView
            checkedIds={settings.filter(({ value }) => value === CHECKED).map(({ id }) => id)}
            submitting={submitting}
            onChange={(id, isChecked) => setChanged({ ...changed, [id]: isChecked ? CHECKED : "" })}
            onSubmit={() => onSubmit({ settings })}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
