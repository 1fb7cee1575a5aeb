import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { NEW_FORM_ID } from "#/data/store/createFormSlice";
import { workRequestForm } from "#/data/store/workRequestForm";
import { getWorkRequestDetails } from "#/layouts/workRequests";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { useCreateWorkRequest } from "#/requests/form/useCreateWorkRequest";
import { WorkRequestFormContainer } from "#/requests/form/WorkRequestFormContainer";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { getThumbnailAndAttachmentsForCreate } from "#/ui/attachments/attachmentsForMutation";
import { useDraft } from "#/ui/entities/useDraft";
import { showOnWorkOrdersTab } from "#/workorders/shared/form/showOnWorkOrdersTab";

export function WorkRequestCreateScreen({ componentId }: ComponentProps) {
  const organizationId = useAuthUserRole().organization?.id;
  const { form, onChangeForm, saveDraft } = useDraft(workRequestForm, NEW_FORM_ID);
  const createWorkRequest = useCreateWorkRequest({ form, onChangeForm });

  async function create() {
    const {
      title = "",
      description,
      priority,
      location,
      asset,
      clientAttachments = [],
      thumbnailLocalId,
    } = form;
    const files = getThumbnailAndAttachmentsForCreate({ clientAttachments, thumbnailLocalId });
    const workRequest = {
      title,
      description,
      priority,
      locationId: location?.id,
      assetId: asset?.id,
      ...files,
    };
    const pending = createWorkRequest({ workRequest, organizationId });
    const saved = await saveDraft(runSingleMutation(pending, { requires: "workRequest" }));
    if (!saved) return;
    Analytics.trackMutation("workrequest.create", {
      hasDescription: !!description,
      hasLocation: !!location,
      hasAsset: !!asset,
      hasThumbnail: !!files.thumbnail,
      hasAttachments: files.attachments.length > 0,
      priority,
    });
    if (!(await navigation.close(componentId))) return;
    if (saved.workRequest) showOnWorkOrdersTab(getWorkRequestDetails(saved.workRequest.id));
  }

  return (
    <WorkRequestFormContainer
      componentId={componentId}
      form={form}
      onChange={onChangeForm}
      onSubmit={create}
    />
  );
}
