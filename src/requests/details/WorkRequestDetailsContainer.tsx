import { useEffect } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import { useIsOffline } from "#/data/store/offlineSettings";
import { getAssetDetails } from "#/layouts/assets";
import { getDetailsFileAttachmentList } from "#/layouts/details";
import { getLocationDetails } from "#/layouts/locations";
import { getEditWorkRequest } from "#/layouts/workRequests";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";
import { ArchiveWorkRequestDocument } from "#/requests/details/ArchiveWorkRequest.generated";
import { ReviewButtons } from "#/requests/details/ReviewButtons";
import { useMarkRequestRead } from "#/requests/details/useMarkRequestRead";
import { WorkRequestDetailsView } from "#/requests/details/WorkRequestDetailsView";
import type { IWorkRequestDetailsWorkRequestFragment } from "#/requests/details/WorkRequestDetailsWorkRequest.generated";
import { updateRequestLists } from "#/requests/list/updateRequestLists";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { DetailsButtons } from "#/ui/entities/DetailsButtons";
import { useArchiveAction } from "#/ui/entities/useArchiveAction";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";

interface Props {
  componentId: string;
  workRequest: IWorkRequestDetailsWorkRequestFragment;
}

export function WorkRequestDetailsContainer({ componentId, workRequest }: Props) {
  const { id, title, deletedAt, unreadForMe } = workRequest;
  const { organization, isRequester } = useAuthUserRole();
  const isOffline = useIsOffline();
  const [archiveWorkRequest] = useZLMutation(ArchiveWorkRequestDocument, {
    update: (cache, { data }) =>
      updateRequestLists(cache, organization?.id, data?.archiveWorkRequest?.workRequest),
  });
  const archiveAction = useArchiveAction({ ...workRequest, name: title, archivedAt: deletedAt }, (archive) =>
    runSingleMutation(archiveWorkRequest({ variables: { workRequestId: id, archive } })),
  );

  const markRequestRead = useMarkRequestRead();
  const markRead = useMemoizedCallback(() => markRequestRead(workRequest));
  useEffect(() => {
    if (unreadForMe) markRead();
  }, [unreadForMe, markRead]);

  const open = (layout: ComponentLayout) => void navigation.push(componentId, layout);

  return (
    <>
      <DetailsButtons
        componentId={componentId}
        editButtonId="GoToWorkRequestEdit"
        moreButtonId="WorkRequestMoreButton"
        canEdit={workRequest.canEdit}
        getEditLayout={() => getEditWorkRequest(id)}
        options={[!isOffline && workRequest.canArchive && archiveAction]}
      />
      <WorkRequestDetailsView
        workRequest={workRequest}
        onOpenLocation={isRequester ? undefined : (locationId) => open(getLocationDetails(locationId))}
        onOpenAsset={isRequester ? undefined : (assetId) => open(getAssetDetails(assetId))}
        onOpenFiles={(attachments) => open(getDetailsFileAttachmentList({ attachments }))}
      />
      <ReviewButtons componentId={componentId} workRequest={workRequest} />
    </>
  );
}
