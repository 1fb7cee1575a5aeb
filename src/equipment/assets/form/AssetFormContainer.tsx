import { useState } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { AssetFormValues } from "#/data/store/assetForm";
import { AssetForm } from "#/equipment/assets/form/AssetForm";
import { AssetFormEntitiesQueryDocument } from "#/equipment/assets/form/AssetFormEntitiesQuery.generated";
import { useHasSubEntities } from "#/equipment/shared/equipmentKinds";
import { useTexts } from "#/i18n/entityLabels";
import { getAssetListPicker, getAssetTypePicker } from "#/layouts/assets";
import { getLocationListPicker } from "#/layouts/locations";
import { useDemoModeStop } from "#/onboarding/shared/useDemoModeStop";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { type FormDraft, getFormFields } from "#/ui/entities/getFormFields";
import { useEntityForm } from "#/ui/entities/useEntityForm";

interface Props extends FormDraft<AssetFormValues> {
  /** Absent for a new asset. */
  currentAssetId?: number;
  canHaveParent: boolean;
  onSubmit: () => Promise<unknown>;
}

export function AssetFormContainer({ currentAssetId, canHaveParent, onSubmit, ...draft }: Props) {
  const { componentId } = draft;
  const { t, labels } = useTexts();
  const hasSubEntities = useHasSubEntities();
  const { data } = useZLQuery(AssetFormEntitiesQueryDocument);
  const [wasLocationChanged, setWasLocationChanged] = useState(false);
  /** Where the asset stood before it moved to the location of the parent that was picked. */
  const [formerLocation, setFormerLocation] = useState<AssetFormValues["location"]>();
  useDemoModeStop(componentId, "assets");

  const fields = getFormFields(draft);
  const { values, change } = fields;
  const { name, location, parentAsset, types, clientAttachments } = values;
  const { banner, getError } = useEntityForm({
    componentId,
    submitButtonId: "SubmitAssetForm",
    isEdit: !!currentAssetId,
    attachments: clientAttachments,
    errors: {
      name: name.trim() ? null : t("assets::form.nameError", { asset: labels.asset.toLowerCase() }),
    },
    onSubmit,
  });

  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);
  const single = { backToComponentId: componentId, backButton: " ", singleOnly: true };
  const pickLocation = () =>
    open(
      getLocationListPicker({
        ...single,
        pickedValues: location ? [location] : [],
        onPick([picked = null]) {
          setWasLocationChanged(true);
          change({ location: picked });
        },
      }),
    );
  const pickParent = () =>
    open(
      getAssetListPicker({
        ...single,
        pickedValues: parentAsset ? [parentAsset] : [],
        prioritizeLocation: location,
        noChildren: true,
        hideCreateButton: true,
        omitCurrentAssetId: currentAssetId,
        // The asset moves to its parent's location, unless the person has picked one on this screen.
        onPick([parent = null]) {
          if (!parentAsset || formerLocation === undefined) setFormerLocation(location);
          // After a slip, it is back where it stood under its parent.
          const stored = draft.defaultForm;
          const place = parent && parent.id === stored.parentAsset?.id ? stored.location : parent?.location;
          change({ parentAsset: parent, location: (wasLocationChanged && location) || (place ?? null) });
        },
      }),
    );
  // The person may have changed or cleared the location since.
  const isAtParent = location?.id === parentAsset?.location?.id;
  const removeParent = () =>
    change({
      parentAsset: null,
      ...(formerLocation !== undefined && isAtParent && { location: formerLocation }),
    });

  return (
    <AssetForm
      fields={fields}
      banner={banner}
      nameError={getError("name")}
      customFields={data?.me?.organization?.assetCustomFields}
      onPickLocation={pickLocation}
      onRemoveParent={removeParent}
      onPickTypes={() =>
        open(getAssetTypePicker({ pickedValues: types, onPick: (picked) => change({ types: picked }) }))
      }
      onPickParent={canHaveParent && (hasSubEntities || parentAsset) ? pickParent : undefined}
    />
  );
}
