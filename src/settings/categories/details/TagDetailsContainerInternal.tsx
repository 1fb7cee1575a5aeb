import { useState } from "react";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { getEditTag } from "#/layouts/categories";
import { getCreateWorkOrder } from "#/layouts/workOrders";
import { ArchiveTagDocument } from "#/settings/categories/details/ArchiveTag.generated";
import type { ITagDetailsQuery } from "#/settings/categories/details/TagDetailsQuery.generated";
import { TagDetailsView } from "#/settings/categories/details/TagDetailsView";
import { usePatchTagList } from "#/settings/categories/usePatchTagList";
import { DetailsHeaderTitle } from "#/ui/details/DetailsHeaderTitle";
import { DetailsWorkOrdersTabs } from "#/ui/details/DetailsWorkOrdersTabs";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import { useNewWorkOrderAction } from "#/ui/entities/useNewWorkOrderAction";
import { WorkOrdersOfEntity } from "#/workorders/shared/rows/WorkOrdersOfEntity";

interface Props {
  componentId: string;
  tag: NonNullable<ITagDetailsQuery["tag"]>;
  onFetchMore?: FetchMore;
}

export function TagDetailsContainerInternal({ componentId, tag, onFetchMore }: Props) {
  const [currentTabIndex, setCurrentTabIndex] = useState(0);
  const patchTagList = usePatchTagList();
  const [archiveTag] = useZLMutation(ArchiveTagDocument, {
    update: (cache, { data }) => patchTagList(cache, data?.archiveTag?.tag),
  });
  const { id, label, archivedAt } = tag;
  const archiveAction = useArchiveAction({ name: label, archivedAt }, (archive) =>
    runSingleMutation(archiveTag({ variables: { tagId: id, archive } })),
  );

  const workOrderAction = useNewWorkOrderAction(componentId, () =>
    getCreateWorkOrder({ defaultData: { tag: { __typename: "Tag", id, label } }, onDone: componentId }),
  );

  return (
    <>
      <DetailsButtons
        componentId={componentId}
        editButtonId="GoToTagEdit"
        canEdit={tag.canEdit}
        getEditLayout={() => getEditTag(id)}
        options={tag.canArchive ? [archiveAction] : []}
      />
      <DetailsHeaderTitle entity={{ name: label }} />
      <DetailsWorkOrdersTabs currentTabIndex={currentTabIndex} onTabChange={setCurrentTabIndex}>
        {currentTabIndex === 0 ? (
          <TagDetailsView tag={tag} action={archivedAt ? undefined : workOrderAction} />
        ) : (
          <WorkOrdersOfEntity componentId={componentId} entity={tag} onFetchMore={onFetchMore} />
        )}
      </DetailsWorkOrdersTabs>
    </>
  );
}
