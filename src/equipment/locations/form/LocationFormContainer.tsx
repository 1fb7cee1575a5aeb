import { useZLQuery } from "#/data/graphql/useZLQuery";
import { LocationFormEntitiesQueryDocument } from "#/equipment/locations/form/LocationFormEntitiesQuery.generated";
import { LocationFormView } from "#/equipment/locations/form/LocationFormView";
import type { LocationFormValues } from "#/equipment/form/getDetailsForm";
import { useHasSubEntities } from "#/equipment/shared/equipmentKinds";
import { useTexts } from "#/i18n/entityLabels";
import { getLocationListPicker } from "#/layouts/locations";
import { useDemoModeStop } from "#/onboarding/shared/useDemoModeStop";
import { navigation } from "#/platform/navigation/navigation";
import { type FormDraft, getFormFields } from "#/ui/entities/getFormFields";
import { useEntityForm } from "#/ui/entities/useEntityForm";

interface Props extends FormDraft<LocationFormValues> {
  /** Absent for a new location. */
  currentLocationId?: number;
  canHaveParent: boolean;
  onSubmit: () => Promise<unknown>;
}

export function LocationFormContainer({ currentLocationId, canHaveParent, onSubmit, ...draft }: Props) {
  const { componentId } = draft;
  const { t, labels } = useTexts();
  const hasSubEntities = useHasSubEntities();
  const { data } = useZLQuery(LocationFormEntitiesQueryDocument);
  useDemoModeStop(componentId, "locations");

  const fields = getFormFields(draft);
  const { values, change } = fields;
  const { name, parent, clientAttachments } = values;
  const { banner, getError } = useEntityForm({
    componentId,
    submitButtonId: currentLocationId ? "SubmitLocationEditForm" : "SubmitLocationCreateForm",
    isEdit: !!currentLocationId,
    attachments: clientAttachments,
    errors: {
      name: name.trim() ? null : t("locations-form::nameError", { location: labels.location.toLowerCase() }),
    },
    onSubmit,
  });

  const pickParent = () =>
    void navigation.push(
      componentId,
      getLocationListPicker({
        backToComponentId: componentId,
        backButton: " ",
        singleOnly: true,
        noChildren: true,
        hideCreateButton: true,
        omitCurrentLocationId: currentLocationId,
        pickedValues: parent ? [parent] : [],
        onPick: ([picked = null]) => change({ parent: picked }),
      }),
    );

  return (
    <LocationFormView
      fields={fields}
      banner={banner}
      nameError={getError("name")}
      customFields={data?.me?.organization?.locationCustomFields}
      onPickParent={canHaveParent && (hasSubEntities || parent) ? pickParent : undefined}
    />
  );
}
