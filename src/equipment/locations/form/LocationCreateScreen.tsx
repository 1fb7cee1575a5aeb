import { createOnce } from "#/data/graphql/late/createOnce";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { PAGE_SIZE } from "#/data/graphql/pagination";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { ITutorialPlatform } from "#/data/schema.generated";
import { getOtherForms } from "#/data/store/otherForm";
import { EMPTY_LOCATION } from "#/equipment/form/emptyForms";
import { LocationFormContainer } from "#/equipment/locations/form/LocationFormContainer";
import { useCreateLocationMutation } from "#/equipment/shared/changes/useCreateLocationMutation";
import { finishCreate } from "#/equipment/form/finishCreate";
import { describeNewLocation, getNewLocation } from "#/equipment/form/inputs";
import type { LocationFormValues } from "#/equipment/form/getDetailsForm";
import { useEditLocationMutation } from "#/equipment/shared/changes/useEditLocationMutation";
import { LocationListQueryDocument } from "#/equipment/shared/lists/LocationListQuery.generated";
import { getLocationDetails } from "#/layouts/locations";
import { getOnboardingLocationCreatedModal } from "#/layouts/onboarding";
import type { ScreenProps } from "#/layouts/screens";
import { Analytics } from "#/outside/Analytics";
import type { ComponentProps } from "#/platform/navigation/types";
import { useDraft } from "#/ui/entities/useDraft";

type Props = ScreenProps["screens.location.create"] & ComponentProps;

export function LocationCreateScreen({ componentId, onDone, defaultName = "" }: Props) {
  const createLocation = useCreateLocationMutation();
  const editLocation = useEditLocationMutation();
  const { form, onChangeForm, saveDraft } = useDraft(getOtherForms<LocationFormValues>(), "new-location", {
    start: { name: defaultName },
    isPrepared: !!defaultName,
  });

  async function create() {
    const input = {
      location: getNewLocation(form),
      organizationId: getCurrentOrganizationId(),
      platform: ITutorialPlatform.Native,
    };
    const pending = createOnce({ form, onChangeForm }, input.location, {
      async findAlike({ name }, errand) {
        const { me } = await errand.query(LocationListQueryDocument, {
          filters: { searchQuery: name },
          pagination: { limit: PAGE_SIZE },
          shouldFetchChildrenCount: false,
        });
        return (me?.organization?.locations?.data ?? []).filter((found) => found.name === name);
      },
      send: () => createLocation({ variables: { input, shouldFetchChildrenCount: false } }),
      async edit({ id: locationId }) {
        const { data } = await editLocation({
          variables: { input: { locationId, location: input.location } },
        });
        return data?.editLocation;
      },
      toAnswer: (outcome, location) => ({ data: { createLocation: { ...outcome, location } } }),
    });
    const saved = await saveDraft(runSingleMutation(pending, { requires: "location" }));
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
