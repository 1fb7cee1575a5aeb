import { IWorkRequestStatus } from "#/data/schema.generated";
import type { I18n } from "#/i18n/i18n";
import type { IWorkRequestDetailsWorkRequestFragment } from "#/requests/details/WorkRequestDetailsWorkRequest.generated";

type Request = IWorkRequestDetailsWorkRequestFragment;

/** Whoever may approve decides; whoever asked may take it back. */
export function canReview(
  {
    requestStatus,
    creator,
    deletedAt,
  }: Pick<Request, "requestStatus" | "deletedAt"> & { creator?: { id: number } | null },
  userId: number | undefined,
  canApprove: boolean,
) {
  const isOpen = requestStatus === IWorkRequestStatus.Pending && !deletedAt;
  const isOwn = !!creator && creator.id === userId;
  return {
    isOpen,
    canAccept: isOpen && canApprove,
    canReject: isOpen && (canApprove || isOwn),
    rejectAction: isOwn ? "actions.cancel" : "actions.decline",
  } as const;
}

/** The description of the work order, which has no field for contacts: they are added at the end. */
export function getApprovedDescription(
  { t }: I18n,
  { description, contactInfo }: Pick<Request, "description" | "contactInfo">,
): string {
  const contacts = contactInfo.map(({ value }) => value).join("\n");
  const contactText = contacts && t("work-requests-details::contactInfo", { contactInfo: contacts });
  return [description?.text, contactText].filter(Boolean).join("\n\n");
}
