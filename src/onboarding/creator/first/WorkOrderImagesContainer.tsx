import { useRef, useState } from "react";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { isUploadingAnAttachment } from "#/data/upload/isUploadingAnAttachment";
import { useTranslation } from "#/i18n/i18n";
import { quoteString2 } from "#/i18n/quotes";
import { getOnboardingWorkOrderShareLink } from "#/layouts/onboarding";
import type { PropsOf } from "#/layouts/screens";
import { NextBar } from "#/onboarding/flow/NextBar";
import { OnboardingPage } from "#/onboarding/flow/OnboardingPage";
import { useOnboardingWorkOrderQuery } from "#/onboarding/flow/useOnboardingWorkOrderQuery";
import { Analytics } from "#/outside/Analytics";
import { navigation } from "#/platform/navigation/navigation";
import {
  type AttachmentFields,
  getThumbnailLocalIdAndClientAttachmentsForFormChange,
} from "#/ui/attachments/attachmentsOfForm";
import { getAttachmentChanges } from "#/ui/attachments/getAttachmentChanges";
import { MultiImageAttachmentInput } from "#/ui/attachments/MultiImageAttachmentInput";
import { askAboutFailedUploads, hasFailedUpload } from "#/ui/attachments/uploading/askAboutFailedUploads";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { useNavigationButtonPress } from "#/ui/navigation/useNavigationButtonPress";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";
import { useEditWorkOrderMutation } from "#/workorders/shared/form/useEditWorkOrderMutation";

type Props = PropsOf<"screens.onboarding.workorder.images">;

const TAG = "Onboarding::WorkOrderImagesContainer";

export function WorkOrderImagesContainer({ componentId, workOrderId }: Props) {
  const { t, i18n } = useTranslation();
  const { workOrder, ...query } = useOnboardingWorkOrderQuery({ id: workOrderId });
  const editWorkOrder = useEditWorkOrderMutation();
  const [files, setFiles] = useState<AttachmentFields>({ clientAttachments: [], thumbnailLocalId: null });
  const { clientAttachments, thumbnailLocalId } = files;
  // Doesn't know the attachments: "Skip" uses it too, and shouldn't wait for an upload.
  const { submitting, canSubmit, submit } = useSubmission();
  // After coming back to this step, somebody may remove pictures that are saved already: this must be sent too.
  const hasSaved = useRef(false);

  const goOn = () =>
    navigation.push(componentId, getOnboardingWorkOrderShareLink({ workOrderId, isOnboarding: true }));

  function skip() {
    Analytics.trackEvent(`${TAG}::Skip`);
    return goOn();
  }
  useNavigationButtonPress(() => void submit(skip), componentId, "Skip");

  async function save() {
    if (clientAttachments.length === 0 && !hasSaved.current) return skip();
    if (hasFailedUpload(clientAttachments) && !(await askAboutFailedUploads())) return undefined;
    Analytics.trackMutation(`${TAG}::Submit`);
    const input = { workOrderId, workOrder: getAttachmentChanges(files) };
    const run = await runSingleMutation(editWorkOrder({ variables: { input } }));
    if (!run.success) return undefined;
    hasSaved.current = true;
    return goOn();
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {() =>
        workOrder && (
          <OnboardingPage
            noHorizontalPadding
            isLocked={submitting}
            title={t("onboarding::onboardingWorkOrder.imageTitle", {
              workOrder: quoteString2(i18n, workOrder.title),
            })}
            footer={
              <NextBar
                percentageComplete={60}
                disabled={!canSubmit || isUploadingAnAttachment(clientAttachments)}
                onPress={() => void submit(save)}
              />
            }
          >
            <MultiImageAttachmentInput
              clientAttachments={clientAttachments}
              thumbnailId={thumbnailLocalId}
              onUpdateAttachments={(update) =>
                setFiles((old) => ({
                  ...old,
                  ...getThumbnailLocalIdAndClientAttachmentsForFormChange(old, null, update),
                }))
              }
              onUpdateThumbnail={(localId) => setFiles((old) => ({ ...old, thumbnailLocalId: localId }))}
            />
          </OnboardingPage>
        )
      }
    </StandardQueryHandlerContainer>
  );
}
