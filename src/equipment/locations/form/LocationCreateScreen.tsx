import { useState } from "react";
import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { ITutorialPlatform } from "#/data/schema.generated";
import { LocationFormContainer } from "#/equipment/locations/form/LocationFormContainer";
import { useCreateLocationMutation } from "#/equipment/changes/useCreateLocationMutation";
import { describeNewLocation, getNewLocation } from "#/equipment/form/inputs";
import { showNextSteps } from "#/equipment/form/showNextSteps";
import type { LocationFormValues } from "#/equipment/shared/details/getDetailsForm";
import { getLocationDetails } from "#/layouts/locations";
import { getOnboardingLocationCreatedModal } from "#/layouts/onboarding";
import type { ScreenProps } from "#/layouts/screens";
import { HOME_TAB_ID } from "#/layouts/tabs";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["screens.location.create"] & ComponentProps;

export function LocationCreateScreen({
  componentId,
  onDone,
  defaultName = "",
  fromSuccessInstanceModal,
}: Props) {
  const createLocation = useCreateLocationMutation();
  const [form, setForm] = useState<Partial<LocationFormValues>>({ name: defaultName });

  async function create() {
    const input = {
      location: getNewLocation(form),
      organizationId: getCurrentOrganizationId(),
      platform: ITutorialPlatform.Native,
    };
    const run = await runSingleMutation(
      componentId,
      "createLocation",
      createLocation({ variables: { input, shouldFetchChildrenCount: false } }),
      { requires: "location" },
    );
    if (!run.success) return showMutationFailure(run);
    void Analytics.trackMutation("location.create", describeNewLocation(input.location));
    await navigation.pop(componentId);

    const { location, successInstanceModalActions: actions } = run.data;
    if (!location) return;
    if (onDone) onDone(location);
    else await navigation.push(HOME_TAB_ID.TAB_ASSETS, getLocationDetails(location.id));
    if (actions?.length && !fromSuccessInstanceModal)
      showNextSteps(getOnboardingLocationCreatedModal({ actions, locationId: location.id }));
  }

  return (
    <LocationFormContainer
      componentId={componentId}
      form={form}
      canHaveParent
      onChange={(update) => setForm((old) => ({ ...old, ...update(old) }))}
      onSubmit={create}
    />
  );
}
