import { useApolloClient } from "@apollo/client/react";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { useTexts } from "#/i18n/entityLabels";
import { getAssetListPicker } from "#/layouts/assets";
import { getLocationListPicker } from "#/layouts/locations";
import { loadAllAssets, loadAllLocations } from "#/people/vendors/form/loadAllLinked";
import type { VendorChanges, VendorFormValues } from "#/people/vendors/form/vendorValues";
import { isScreenCovered, navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { Loader } from "#/ui/feedback/Loader";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";

export interface StoredVendor {
  id: number;
  locationsCount?: number | null;
  assetsCount?: number | null;
}

interface Props {
  componentId: string;
  stored?: StoredVendor;
  values: VendorFormValues;
  form: VendorChanges;
  onChange: (update: (old: VendorChanges) => VendorChanges) => void;
}

/** The rows that pick a vendor's locations and assets. */
export function LinkedEntityRows({ componentId, stored, values, form, onChange }: Props) {
  const { t, labels } = useTexts();
  const apollo = useApolloClient();
  const { submitting, submit } = useSubmission();
  const locationCount = form.locations?.length ?? stored?.locationsCount ?? 0;
  const assetCount = form.assets?.length ?? stored?.assetsCount ?? 0;

  async function getLocationPicker() {
    const pickedValues =
      stored && locationCount > values.locations.length
        ? await loadAllLocations(apollo, stored.id)
        : values.locations;
    return getLocationListPicker({
      pickedValues,
      backButton: " ",
      backToComponentId: componentId,
      onPick: (locations) =>
        onChange(({ base }) => ({ locations, base: { locations: pickedValues, ...base } })),
    });
  }

  async function getAssetPicker() {
    const pickedValues =
      stored && assetCount > values.assets.length ? await loadAllAssets(apollo, stored.id) : values.assets;
    return getAssetListPicker({
      pickedValues,
      backToComponentId: componentId,
      onPick: (assets) => onChange(({ base }) => ({ assets, base: { assets: pickedValues, ...base } })),
    });
  }

  const open = (getPicker: () => Promise<ComponentLayout>) =>
    void submit(() =>
      getPicker().then(
        async (picker) => {
          // If the person has opened something else while this was loading, the picker must not cover it.
          if (!isScreenCovered(componentId)) await navigation.push(componentId, picker);
        },
        (error) => showErrorAlert(logErrorAndGetMessage(error, componentId)),
      ),
    );

  const row = { emptyText: t("actions.assign"), icon: submitting ? <Loader size="small" /> : undefined };
  return (
    <>
      <EntityPickSectionRow
        {...row}
        label={labels.locations}
        entities={values.locations.map(({ name }) => name)}
        entityCount={locationCount}
        onPress={() => open(getLocationPicker)}
      />
      <EntityPickSectionRow
        {...row}
        label={labels.assets}
        entities={values.assets.map(({ name }) => name)}
        entityCount={assetCount}
        onPress={() => open(getAssetPicker)}
      />
    </>
  );
}
