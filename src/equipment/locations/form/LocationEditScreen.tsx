import { hasChanges } from "#/data/graphql/hasChanges";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { getOtherForms } from "#/data/store/otherForm";
import { LocationFormContainer } from "#/equipment/locations/form/LocationFormContainer";
import { listEdited } from "#/equipment/shared/changes/cachedEquipment";
import { getLocationUpdate } from "#/equipment/form/inputs";
import { useEditLocationMutation } from "#/equipment/shared/changes/useEditLocationMutation";
import { getLocationDetailsForm, type LocationFormValues } from "#/equipment/form/getDetailsForm";
import {
  type DetailedLocation,
  useLocationDetailsQuery,
} from "#/equipment/shared/data/useLocationDetailsQuery";
import type { PropsOf } from "#/layouts/screens";
import { navigation } from "#/platform/navigation/navigation";
import { useDraft } from "#/ui/entities/useDraft";
import { useMergedDraft } from "#/ui/entities/useMergedDraft";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

export function LocationEditScreen({ componentId, locationId }: PropsOf<"screens.location.edit">) {
  const { data, ...query } = useLocationDetailsQuery(locationId, "cache-first");
  const editLocation = useEditLocationMutation();
  const { saveDraft, ...draft } = useDraft(getOtherForms<LocationFormValues>(), `location-${locationId}`);
  const { form, onChangeForm, sendMerged } = useMergedDraft(
    draft,
    { data, ...query },
    (it) => it.location && getLocationDetailsForm(it.location),
  );

  async function save(stored: DetailedLocation) {
    const location = getLocationUpdate(form);
    // A quick-created location stays marked until it is saved, so save it even without a change.
    if (!hasChanges(location) && !stored.quickCreated) return navigation.close(componentId);
    const pending = sendMerged((draft) =>
      editLocation({
        variables: {
          input: { locationId, location: getLocationUpdate(draft) },
          shouldFetchVendors: !!location.vendorIds,
        },
        update: (cache, answer) => listEdited(cache, stored, answer.data?.editLocation?.location),
      }),
    );
    const saved = await saveDraft(runSingleMutation(pending));
    if (saved) await navigation.close(componentId);
  }

  const stored = data?.location;
  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        stored && (
          <LocationFormContainer
            componentId={componentId}
            form={form}
            defaultForm={getLocationDetailsForm(stored)}
            currentLocationId={locationId}
            // If a colleague has given it children since, the person must be able to take the parent back.
            canHaveParent={!stored.childrenCount || !!form.parent}
            onChange={onChangeForm}
            onSubmit={() => save(stored)}
          />
        )
      }
    </StandardQueryHandlerContainer>
  );
}
