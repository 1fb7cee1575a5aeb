import { useState } from "react";
import { workOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { convertCurrencyToDbFormat } from "#/i18n/money";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { useDraft } from "#/ui/entities/useDraft";
import { logTime } from "#/workorders/shared/time/logTime";
import { type TimeSheetResult, WorkOrderTimeSheet } from "#/workorders/shared/time/WorkOrderTimeSheet";

interface SheetProps {
  workOrderId: number;
  /** Names the screen in reports. */
  from: string;
  /** Whose time it is, unless another is chosen. */
  userId?: number;
  onCreate?: () => unknown;
  onClose: () => void;
}

interface Props extends SheetProps {
  show: boolean;
}

/** Time that is entered by hand. All screens of a work order share the draft for one person's time. */
export function WorkOrderTimeSheetCreateContainer({ show, onClose, ...sheet }: Props) {
  // The first entry is most likely the person's own.
  const [isFirst, setFirst] = useState(true);
  return (
    show && (
      <Sheet
        {...sheet}
        asksForUser={!isFirst && !sheet.userId}
        onClose={() => {
          setFirst(false);
          onClose();
        }}
      />
    )
  );
}

function Sheet({ workOrderId, from, onCreate, ...sheet }: SheetProps & { asksForUser: boolean }) {
  const myId = useAuthUserRole().user?.id;
  const formId = `${workOrderId}-${sheet.userId ?? myId}`;
  const { form, onChangeForm, sendDraft } = useDraft(workOrderTimeForm, formId);

  async function submit({ hourlyRate, ...entry }: TimeSheetResult): Promise<boolean> {
    const time = {
      ...entry,
      workOrderId,
      hourlyRate: typeof hourlyRate === "number" ? convertCurrencyToDbFormat(hourlyRate) : undefined,
      attempt: form.attempt,
    };
    const pending = logTime(time, { from, onSend: (attempt) => onChangeForm({ attempt }) });
    const { success } = await sendDraft(pending);
    if (success) onCreate?.();
    return success;
  }

  return <WorkOrderTimeSheet {...sheet} form={form} onChange={onChangeForm} onSubmit={submit} />;
}
