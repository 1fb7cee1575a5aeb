import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { ITutorialPlatform } from "#/data/schema.generated";
import { getOtherForms } from "#/data/store/otherForm";
import { EMPTY_LOCATION } from "#/equipment/form/emptyForms";
import { LocationFormContainer } from "#/equipment/locations/form/LocationFormContainer";
import { useCreateLocation } from "#/equipment/shared/changes/useCreateLocation";
import { finishCreate } from "#/equipment/form/finishCreate";
import { describeNewLocation, getNewLocation } from "#/equipment/form/inputs";
import type { LocationFormValues } from "#/equipment/form/getDetailsForm";
import { getLocationDetails } from "#/layouts/locations";
import { getOnboardingLocationCreatedModal } from "#/layouts/onboarding";
import type { PropsOf } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import { useDraft } from "#/ui/entities/useDraft";

type Props = PropsOf<"screens.location.create">;

export function LocationCreateScreen({ componentId, onDone, defaultName = "" }: Props) {
  const { form, onChangeForm, saveDraft } = useDraft(getOtherForms<LocationFormValues>(), "new-location", {
    start: defaultName ? { name: defaultName } : {},
  });

  const createLocation = useCreateLocation({ form, onChangeForm });

  async function create() {
    const input = {
      location: getNewLocation(form),
      organizationId: getCurrentOrganizationId(),
      platform: ITutorialPlatform.Native,
    };
    const saved = await saveDraft(runSingleMutation(createLocation(input), { requires: "location" }));
    if (!saved) return;
    Analytics.trackMutation("location.create", describeNewLocation(input.location));

    const { location, successInstanceModalActions: actions } = saved;
    if (!location) return;
    await finishCreate(componentId, {
      onDone: onDone && (() => onDone(location)),
      details: getLocationDetails(location.id),
      nextSteps: actions?.length
        ? getOnboardingLocationCreatedModal({ actions, locationId: location.id })
        : undefined,
    });
  }

  return (
    <LocationFormContainer
      componentId={componentId}
      form={form}
      defaultForm={EMPTY_LOCATION}
      canHaveParent
      onChange={onChangeForm}
      onSubmit={create}
    />
  );
}
