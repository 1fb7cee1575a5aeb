import { IWorkOrderStatus, IWorkOrderStatusVariant } from "#/data/schema.generated";
import { ObjectCount } from "#/i18n/i18n";
import type { Translate } from "#/i18n/Translate";
import { CancelIcon } from "#/ui/icons/CancelIcon";
import { DoneCheckmarkIcon } from "#/ui/icons/DoneCheckmarkIcon";
import { InProgressIcon } from "#/ui/icons/InProgressIcon";
import { OnHoldIcon } from "#/ui/icons/OnHoldIcon";
import { OpenLockIconV2 } from "#/ui/icons/OpenLockIconV2";
import { PushPinIcon } from "#/ui/icons/PushPinIcon";
import type { ColorName } from "#/theme/Colors";
import type { IconComponent } from "#/theme/icons/Icon";

/** The status of an occurrence of a repeating work order that the service hasn't created yet. */
export const PLANNED = "PLANNED";

/** Everything that can be shown as the status of a work order. */
export type ShownStatus = IWorkOrderStatus | IWorkOrderStatusVariant | typeof PLANNED;

interface StatusStyle {
  iconSVG: IconComponent;
  /** For texts that aren't translated. */
  text: string;
  color: ColorName;
}

export const statuses: Readonly<Record<ShownStatus, StatusStyle>> = {
  [IWorkOrderStatus.Open]: { iconSVG: OpenLockIconV2, text: "Open", color: "textEmphasis" },
  [IWorkOrderStatus.OnHold]: { iconSVG: OnHoldIcon, text: "On Hold", color: "important" },
  [IWorkOrderStatus.InProgress]: { iconSVG: InProgressIcon, text: "In Progress", color: "textEmphasis" },
  [IWorkOrderStatus.Done]: { iconSVG: DoneCheckmarkIcon, text: "Done", color: "success" },
  [PLANNED]: { iconSVG: PushPinIcon, text: "Planned", color: "textEmphasis" },
  [IWorkOrderStatusVariant.Canceled]: { iconSVG: CancelIcon, text: "Canceled", color: "danger" },
  [IWorkOrderStatusVariant.Skipped]: { iconSVG: CancelIcon, text: "Skipped", color: "danger" },
};

/** The statuses that a person can set, in the order in which they are offered. */
export const statusList = [
  IWorkOrderStatus.Open,
  IWorkOrderStatus.OnHold,
  IWorkOrderStatus.InProgress,
  IWorkOrderStatus.Done,
] as const;

const statusKeys = {
  [IWorkOrderStatus.Open]: "workOrders::status.open",
  [IWorkOrderStatus.OnHold]: "workOrders::status.onHold",
  [IWorkOrderStatus.InProgress]: "workOrders::status.inProgress",
  [IWorkOrderStatus.Done]: "workOrders::status.done",
  [PLANNED]: "workOrders::status.planned",
  [IWorkOrderStatusVariant.Canceled]: "workOrders::status.canceled",
  [IWorkOrderStatusVariant.Skipped]: "workOrders::status.skipped",
} as const;

/** Newer versions of the service may send statuses that this one doesn't know. */
export const isShownStatus = (status: string): status is ShownStatus => Object.hasOwn(statusKeys, status);

export const getTranslatedWorkOrderStatus = ({ t }: { t: Translate }, status: string): string =>
  t(isShownStatus(status) ? statusKeys[status] : "workOrders::errors.statusNotFound", {
    count: ObjectCount.ONE,
  });
