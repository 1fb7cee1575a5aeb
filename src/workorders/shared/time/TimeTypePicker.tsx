import type { ReactNode } from "react";
import type { IWorkOrderTimeType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { SingleListPicker } from "#/ui/pickers/SingleListPicker";
import { getTimeTypeLabel2, WORK_ORDER_TIME_TYPES } from "#/workorders/shared/time/timeTypes";

interface Props {
  selected: IWorkOrderTimeType;
  footer?: ReactNode;
  onPick: (type: IWorkOrderTimeType) => void;
}

export function TimeTypePicker({ selected, footer, onPick }: Props) {
  const { t } = useTranslation();
  return (
    <SingleListPicker
      list={WORK_ORDER_TIME_TYPES.map((type, id) => ({ id, text: getTimeTypeLabel2({ t }, type) }))}
      selectedId={WORK_ORDER_TIME_TYPES.indexOf(selected)}
      canBeNotSelected={false}
      allowCompact
      footer={footer}
      onPick={(id) => onPick(WORK_ORDER_TIME_TYPES[id] ?? selected)}
    />
  );
}
