import { useWorkOrderTimeFormConnector } from "#/data/store/workOrderTimeForm";
import { convertCurrencyToDbFormat } from "#/i18n/money";
import { logTime } from "#/workorders/shared/time/logTime";
import { type TimeSheetResult, WorkOrderTimeSheet } from "#/workorders/shared/time/WorkOrderTimeSheet";

interface Props {
  workOrderId: number;
  /** Names the screen in reports. */
  from: string;
  /** Whose time it is, unless another is chosen. */
  userId?: number;
  show: boolean;
  onCreate?: () => unknown;
  onClose: () => void;
}

/** Time that is entered by hand. All screens of a work order share one draft. */
export function WorkOrderTimeSheetCreateContainer({ workOrderId, from, onCreate, ...sheet }: Props) {
  const { form, onChangeForm } = useWorkOrderTimeFormConnector(workOrderId);

  async function submit({ hourlyRate, ...entry }: TimeSheetResult): Promise<boolean> {
    const time = {
      ...entry,
      workOrderId,
      hourlyRate: typeof hourlyRate === "number" ? convertCurrencyToDbFormat(hourlyRate) : undefined,
      sent: form?.sent,
    };
    const isLogged = await logTime(time, { from, onSend: (sent) => onChangeForm({ sent }) });
    if (isLogged) onCreate?.();
    return isLogged;
  }

  return <WorkOrderTimeSheet {...sheet} form={form} onChange={onChangeForm} onSubmit={submit} />;
}
