import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useCreateAssetMutation } from "#/equipment/shared/changes/useCreateAssetMutation";
import { useCreateLocationMutation } from "#/equipment/shared/changes/useCreateLocationMutation";
import type { EquipmentKind } from "#/equipment/shared/equipmentKinds";
import { useEntityLabels } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { QuickCreateSheet } from "#/ui/sheets/QuickCreateSheet";

interface Props {
  kind: EquipmentKind;
  parentId: number;
  /** The location of a parent asset. The new child gets it too. */
  locationId?: number;
  show: boolean;
  onClose: () => void;
  onRefetchParentQuery: () => Promise<unknown>;
}

const getVariables = <Child,>(child: Child) => ({
  input: { ...child, organizationId: getCurrentOrganizationId(), isQuickCreate: true },
  shouldFetchChildrenCount: false,
});

/** Creates a sub-asset or a sub-location from its name alone. */
export function ChildCreateSheetContainer({
  kind,
  parentId,
  locationId,
  onRefetchParentQuery,
  ...sheet
}: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const createAsset = useCreateAssetMutation();
  const createLocation = useCreateLocationMutation();

  const subAsset = t("sub-entities::subEntity", {
    entity: labels.asset,
    entities: labels.assets,
    count: ObjectCount.ONE,
  });
  const locationWords = { ...labels, locationLower: labels.location.toLocaleLowerCase() };
  const { title, placeholder, send, tracked } = {
    asset: {
      title: t("assets::form.newSubAsset", { name: subAsset }),
      placeholder: t("assets::form.namePlaceholder"),
      send: (name: string) =>
        runSingleMutation(
          createAsset({ variables: getVariables({ asset: { name, parentId, locationId } }) }),
        ),
      tracked: { hasLocation: !!locationId },
    },
    location: {
      title: t("locations-form::newSubLocation", locationWords),
      placeholder: t("locations-form::subLocationPlaceholder", locationWords),
      send: (name: string) =>
        runSingleMutation(createLocation({ variables: getVariables({ location: { name, parentId } }) })),
      tracked: {},
    },
  }[kind];

  async function create(name: string) {
    const run = await send(name);
    if (!run.success) return false;
    Analytics.trackMutation(`${kind}.create`, { isQuick: true, hasParent: true, ...tracked });
    // The query itself reports the failure.
    onRefetchParentQuery().catch(() => {});
    return true;
  }

  return <QuickCreateSheet {...sheet} title={title} placeholder={placeholder} onSubmit={create} />;
}
