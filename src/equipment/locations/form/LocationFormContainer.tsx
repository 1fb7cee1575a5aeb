import { useZLQuery } from "#/data/graphql/useZLQuery";
import { EMPTY_FORM, getEquipmentFields } from "#/equipment/form/getEquipmentFields";
import { LocationFormEntitiesQueryDocument } from "#/equipment/locations/form/LocationFormEntitiesQuery.generated";
import { LocationFormView } from "#/equipment/locations/form/LocationFormView";
import type { LocationFormValues } from "#/equipment/shared/details/getDetailsForm";
import { useHasSubEntities } from "#/equipment/shared/equipmentKinds";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getLocationListPicker } from "#/layouts/locations";
import { useDemoModeStop } from "#/onboarding/shared/useDemoModeStop";
import { navigation } from "#/platform/navigation/navigation";
import { useEntityForm } from "#/ui/entities/useEntityForm";

type Draft = Partial<LocationFormValues>;

interface Props {
  componentId: string;
  form: Draft;
  defaultForm?: LocationFormValues;
  /** Absent for a new location. */
  currentLocationId?: number;
  canHaveParent: boolean;
  onChange: (update: (old: Draft) => Draft) => void;
  onSubmit: () => Promise<unknown>;
}

const EMPTY_LOCATION: LocationFormValues = { ...EMPTY_FORM, address: "", parent: null };

export function LocationFormContainer({
  componentId,
  form,
  defaultForm = EMPTY_LOCATION,
  currentLocationId,
  canHaveParent,
  onChange,
  onSubmit,
}: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const hasSubEntities = useHasSubEntities();
  const { data } = useZLQuery(LocationFormEntitiesQueryDocument, { fetchPolicy: "cache-and-network" });
  useDemoModeStop(componentId, "locations");

  const fields = getEquipmentFields({ componentId, form, defaultForm, onChange });
  const { name, parent, clientAttachments } = fields.values;
  const { banner, getError } = useEntityForm({
    componentId,
    submitButtonId: currentLocationId ? "SubmitLocationEditForm" : "SubmitLocationCreateForm",
    isEdit: !!currentLocationId,
    attachments: clientAttachments,
    errors: {
      name: name.trim()
        ? null
        : t("locations-form::nameError", { location: labels.location.toLocaleLowerCase() }),
    },
    onSubmit,
  });

  const change = (changes: Draft) => onChange(() => changes);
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
      isNew={!currentLocationId}
      banner={banner}
      nameError={getError("name")}
      customFields={data?.me?.organization?.locationCustomFields}
      onChange={change}
      onPickParent={canHaveParent && (hasSubEntities || parent) ? pickParent : undefined}
    />
  );
}
