import type { IWorkOrderTimeInput } from "#/data/schema.generated";
import { useWorkOrderTimeFormConnector } from "#/data/store/workOrderTimeForm";
import { convertCurrencyToDbFormat } from "#/i18n/money";
import { WorkOrderTimeSheet } from "#/workorders/details/time/WorkOrderTimeSheet";

interface Props {
  workOrderId: number;
  /** Whose time it is, unless another is chosen. */
  userId?: number;
  show: boolean;
  /** Says whether it was logged. */
  createTime: (entry: IWorkOrderTimeInput) => Promise<boolean>;
  onClose: () => void;
}

/** Time that is entered by hand. All screens of a work order share one draft. */
export function WorkOrderTimeSheetCreateContainer({ workOrderId, createTime, ...sheet }: Props) {
  const { form, onChangeForm } = useWorkOrderTimeFormConnector(workOrderId);
  return (
    <WorkOrderTimeSheet
      {...sheet}
      form={form}
      onChange={onChangeForm}
      onSubmit={({ hourlyRate, ...entry }) =>
        createTime({
          ...entry,
          workOrderId,
          hourlyRate: typeof hourlyRate === "number" ? convertCurrencyToDbFormat(hourlyRate) : undefined,
        })
      }
    />
  );
}
