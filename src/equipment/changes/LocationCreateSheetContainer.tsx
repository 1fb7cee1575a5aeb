import { showMutationFailure } from "#/data/errors/showMutationFailure";
import { getCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useCreateLocationMutation } from "#/equipment/changes/useCreateLocationMutation";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { QuickCreateSheet } from "#/ui/sheets/QuickCreateSheet";

interface Props {
  componentId: string;
  show: boolean;
  parentId: number;
  onClose: () => void;
  onRefetchParentQuery: () => Promise<unknown>;
}

/** Creates a sub-location from its name alone. */
export function LocationCreateSheetContainer({
  componentId,
  parentId,
  onRefetchParentQuery,
  ...sheet
}: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  const createLocation = useCreateLocationMutation();

  async function create(name: string) {
    const input = {
      location: { name, parentId },
      organizationId: getCurrentOrganizationId(),
      isQuickCreate: true,
    };
    const run = await runSingleMutation(
      componentId,
      "createLocation",
      createLocation({ variables: { input, shouldFetchChildrenCount: false } }),
    );
    if (!run.success) {
      showMutationFailure(run);
      return false;
    }
    void Analytics.trackMutation("location.create", { isQuick: true, hasParent: true });
    // The query itself reports the failure.
    onRefetchParentQuery().catch(() => {});
    return true;
  }

  const words = { ...labels, locationLower: labels.location.toLocaleLowerCase() };
  return (
    <QuickCreateSheet
      {...sheet}
      title={t("locations-form::newSubLocation", words)}
      placeholder={t("locations-form::subLocationPlaceholder", words)}
      onSubmit={create}
    />
  );
}
