import { IWorkRequestStatus } from "#/data/schema.generated";
import type { I18n } from "#/i18n/i18n";
import type { ColorName } from "#/theme/Colors";

const statuses = {
  [IWorkRequestStatus.Pending]: { name: "pending", color: "black" },
  [IWorkRequestStatus.Approved]: { name: "approved", color: "success" },
  [IWorkRequestStatus.Rejected]: { name: "rejected", color: "error" },
  [IWorkRequestStatus.Done]: { name: "done", color: "black" },
} as const;

/** Undefined for a status that only newer versions of the app know. */
export const getTranslatedWorkRequestStatus = (status: IWorkRequestStatus, { t }: I18n): string | undefined =>
  statuses[status] && t(`work-requests-details::status.${statuses[status].name}`);

export const getWorkRequestStatusColor = (status: IWorkRequestStatus): ColorName | undefined =>
  statuses[status]?.color;
