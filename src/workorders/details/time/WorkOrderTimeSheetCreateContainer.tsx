import { useWorkOrderTimeFormConnector } from "#/data/store/workOrderTimeForm";
import { convertCurrencyToDbFormat } from "#/i18n/money";
import { type CreateTime, useLogTypedTime } from "#/workorders/details/time/useLogTypedTime";
import { WorkOrderTimeSheet } from "#/workorders/details/time/WorkOrderTimeSheet";

interface Props {
  workOrderId: number;
  /** Whose time it is, unless another is chosen. */
  userId?: number;
  show: boolean;
  createTime: CreateTime;
  onClose: () => void;
}

/** Time that is entered by hand. All screens of a work order share one draft. */
export function WorkOrderTimeSheetCreateContainer({ workOrderId, createTime, ...sheet }: Props) {
  const { form, onChangeForm } = useWorkOrderTimeFormConnector(workOrderId);
  const logTime = useLogTypedTime(workOrderId, createTime);
  return (
    <WorkOrderTimeSheet
      {...sheet}
      form={form}
      onChange={onChangeForm}
      onSubmit={({ hourlyRate, ...entry }) =>
        logTime({
          ...entry,
          workOrderId,
          hourlyRate: typeof hourlyRate === "number" ? convertCurrencyToDbFormat(hourlyRate) : undefined,
        })
      }
    />
  );
}
