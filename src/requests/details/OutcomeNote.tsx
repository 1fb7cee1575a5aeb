import { IWorkRequestStatus } from "#/data/schema.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import type { IWorkRequestDetailsWorkRequestFragment } from "#/requests/details/WorkRequestDetailsWorkRequest.generated";
import { NoteBox } from "#/ui/text/NoteBox";
import { TokenizedTextView } from "#/ui/tokenizedText/TokenizedTextView";

type Props = Pick<IWorkRequestDetailsWorkRequestFragment, "requestStatus" | "reviewer" | "reviewNote">;

/** Who decided what, and why. */
export function OutcomeNote({ requestStatus, reviewer, reviewNote }: Props) {
  const { t } = useTranslation();
  const { request } = useEntityLabels();
  const isApproved = requestStatus === IWorkRequestStatus.Approved;
  if (!isApproved && requestStatus !== IWorkRequestStatus.Rejected) return null;

  const note = reviewNote?.text ? reviewNote : undefined;
  const action = t(
    isApproved ? "work-requests-details::actions.approved" : "work-requests-details::actions.declined",
  );
  const title = reviewer
    ? t("work-requests-details::reviewerApprovedDeclinedText", {
        reviewer: getFullName(reviewer),
        action,
        request: request.toLowerCase(),
        additionalNote: note ? t("work-requests-details::andAdditionalNote") : "",
      })
    : t("work-requests-details::approvedDeclinedTextWithoutReviewer", {
        action,
        request,
        additionalNote: note ? t("work-requests-details::withAdditionalNote") : "",
      });

  return (
    <NoteBox title={title} theme={isApproved ? "success" : "error"}>
      {note && <TokenizedTextView {...note} />}
    </NoteBox>
  );
}
