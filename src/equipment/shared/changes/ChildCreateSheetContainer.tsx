import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { useSentNote } from "#/data/graphql/late/useSentNote";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useCreateAsset } from "#/equipment/shared/changes/useCreateAsset";
import { useCreateLocation } from "#/equipment/shared/changes/useCreateLocation";
import type { EquipmentKind } from "#/equipment/shared/equipmentKinds";
import { useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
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

const quick = () => ({ organizationId: getCurrentOrganizationId(), isQuickCreate: true });

/** Creates a sub-asset or a sub-location from its name alone. */
export function ChildCreateSheetContainer({
  kind,
  parentId,
  locationId,
  onRefetchParentQuery,
  ...sheet
}: Props) {
  const { t, labels } = useTexts();
  const note = useSentNote();
  const createAsset = useCreateAsset(note);
  const createLocation = useCreateLocation(note);

  const subAsset = t("sub-entities::subEntity", {
    entity: labels.asset,
    entities: labels.assets,
    count: ObjectCount.ONE,
  });
  const locationWords = { ...labels, locationLower: labels.location.toLowerCase() };
  const { title, placeholder, send, tracked } = {
    asset: {
      title: t("assets::form.newSubAsset", { name: subAsset }),
      placeholder: t("assets::form.namePlaceholder"),
      send: (name: string) =>
        runSingleMutation(createAsset({ ...quick(), asset: { name, parentId, locationId } })),
      tracked: { hasLocation: !!locationId },
    },
    location: {
      title: t("locations-form::newSubLocation", locationWords),
      placeholder: t("locations-form::subLocationPlaceholder", locationWords),
      send: (name: string) => runSingleMutation(createLocation({ ...quick(), location: { name, parentId } })),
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
