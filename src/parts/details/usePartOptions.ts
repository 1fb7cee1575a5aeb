import { getOrganizationLists, updateCachedLists } from "#/data/graphql/cachedLists";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useTexts } from "#/i18n/entityLabels";
import { getCreatePart, getEditPart } from "#/layouts/parts";
import { getCreateWorkOrderWithPart } from "#/layouts/workOrders";
import { ArchivePartDocument } from "#/parts/details/ArchivePart.generated";
import type { IPartDetailsFragment } from "#/parts/details/PartDetailsFragment.generated";
import { getPartDetailsForm } from "#/parts/form/getPartDetailsForm";
import { navigation } from "#/platform/navigation/navigation";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import type { MaybeAction } from "#/ui/sheets/useActions";

/** The menu behind the three dots. It is empty for those who may neither change nor delete the part. */
export function usePartOptions(componentId: string, part: IPartDetailsFragment): MaybeAction[] {
  const { t, labels } = useTexts();
  const permissions = useOrganizationPermissions();
  const [archivePart] = useZLMutation(ArchivePartDocument, {
    update: (cache, { data }) =>
      updateCachedLists(cache, data?.archivePart?.part, getOrganizationLists("parts")),
  });
  const archiveAction = useArchiveAction(part, (archive) =>
    runSingleMutation(archivePart({ variables: { partId: part.id, archive } })),
  );

  function copy() {
    const defaultData = { ...getPartDetailsForm(part), generateNewBarcode: undefined };
    void navigation.push(componentId, getCreatePart({ defaultData, formId: `copy-of-${part.id}` }));
  }

  if (!part.canEdit && !part.canArchive) return [];
  return [
    part.canEdit && {
      text: t("parts-details::actions.edit", labels),
      onPress: () => void navigation.push(componentId, getEditPart(part.id)),
    },
    permissions.parts?.create && { text: t("parts-details::actions.copy", labels), onPress: copy },
    permissions.workOrders?.create && {
      text: t("parts-details::actions.useInWorkOrder", labels),
      onPress: () => void navigation.push(componentId, getCreateWorkOrderWithPart(part, componentId)),
    },
    part.canArchive && {
      ...archiveAction,
      text: t(part.archivedAt ? "parts-details::actions.restore" : "parts-details::actions.delete", labels),
    },
  ];
}
