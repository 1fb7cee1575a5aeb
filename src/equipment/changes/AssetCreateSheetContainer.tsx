import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useCreateAssetMutation } from "#/equipment/changes/useCreateAssetMutation";
import { useEntityLabels } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { QuickCreateSheet } from "#/ui/sheets/QuickCreateSheet";

interface Props {
  componentId: string;
  show: boolean;
  parentId: number;
  locationId?: number;
  onClose: () => void;
  onRefetchParentQuery: () => Promise<unknown>;
}

/** Creates a sub-asset from its name alone. */
export function AssetCreateSheetContainer({
  componentId,
  parentId,
  locationId,
  onRefetchParentQuery,
  ...sheet
}: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const createAsset = useCreateAssetMutation();

  async function create(name: string) {
    const input = {
      asset: { name, parentId, locationId },
      organizationId: getCurrentOrganizationId(),
      isQuickCreate: true,
    };
    const run = await runSingleMutation(
      componentId,
      "createAsset",
      createAsset({ variables: { input, shouldFetchChildrenCount: false } }),
    );
    if (!run.success) {
      showMutationFailure(run);
      return false;
    }
    void Analytics.trackMutation("asset.create", {
      isQuick: true,
      hasParent: true,
      hasLocation: !!locationId,
    });
    // The query itself reports the failure.
    onRefetchParentQuery().catch(() => {});
    return true;
  }

  const name = t("sub-entities::subEntity", {
    entity: labels.asset,
    entities: labels.assets,
    count: ObjectCount.ONE,
  });
  return (
    <QuickCreateSheet
      {...sheet}
      title={t("assets::form.newSubAsset", { name })}
      placeholder={t("assets::form.namePlaceholder")}
      onSubmit={create}
    />
  );
}
