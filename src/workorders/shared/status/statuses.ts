import { IWorkOrderStatus, type IWorkOrderStatusVariant } from "#/data/schema.generated";
import { ObjectCount } from "#/i18n/i18n";
import type { Translate } from "#/i18n/Translate";
import type { ColorName } from "#/theme/Colors";
import type { IconComponent } from "#/theme/icons/Icon";
import {
  CancelIcon,
  DoneCheckmarkIcon,
  InProgressIcon,
  OnHoldIcon,
  OpenLockIconV2,
  PushPinIcon,
} from "#/ui/icons/states";

/** The status of an occurrence of a repeating work order that the service hasn't created yet. */
export const PLANNED = "PLANNED";

/** Everything that can be shown as the status of a work order. */
export type ShownStatus = IWorkOrderStatus | IWorkOrderStatusVariant | typeof PLANNED;

interface StatusStyle {
  name: "open" | "onHold" | "inProgress" | "done" | "planned" | "canceled" | "skipped";
  /** For texts that aren't translated. */
  text: string;
  iconSVG: IconComponent;
  color: ColorName;
  /** The ground under it, where there is one. */
  tint?: ColorName;
}

export const statuses: Readonly<Record<ShownStatus, StatusStyle>> = {
  OPEN: { name: "open", text: "Open", iconSVG: OpenLockIconV2, color: "textEmphasis" },
  ON_HOLD: {
    name: "onHold",
    text: "On Hold",
    iconSVG: OnHoldIcon,
    color: "important",
    tint: "importantTint",
  },
  IN_PROGRESS: {
    name: "inProgress",
    text: "In Progress",
    iconSVG: InProgressIcon,
    color: "textEmphasis",
    tint: "accentTint",
  },
  DONE: { name: "done", text: "Done", iconSVG: DoneCheckmarkIcon, color: "success", tint: "successTint" },
  PLANNED: { name: "planned", text: "Planned", iconSVG: PushPinIcon, color: "textEmphasis" },
  CANCELED: { name: "canceled", text: "Canceled", iconSVG: CancelIcon, color: "danger" },
  SKIPPED: { name: "skipped", text: "Skipped", iconSVG: CancelIcon, color: "danger" },
};

/** The statuses that a person can set, in the order in which they are offered. */
export const statusList = [
  IWorkOrderStatus.Open,
  IWorkOrderStatus.OnHold,
  IWorkOrderStatus.InProgress,
  IWorkOrderStatus.Done,
] as const;

/** Newer versions of the service may send statuses that this one doesn't know. */
export const isShownStatus = (status: string): status is ShownStatus => Object.hasOwn(statuses, status);

export const getTranslatedWorkOrderStatus = ({ t }: { t: Translate }, status: string): string =>
  t(
    isShownStatus(status)
      ? `workOrders::status.${statuses[status].name}`
      : "workOrders::errors.statusNotFound",
    {
      count: ObjectCount.ONE,
    },
  );
