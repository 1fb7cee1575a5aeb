import { IFormRowType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { KindIcon } from "#/procedures/editor/kinds/KindIcon";
import { useProcedureTypeOptions } from "#/procedures/editor/kinds/useProcedureTypeOptions";
import { ChoiceSheet } from "#/ui/sheets/ChoiceSheet";

interface Props {
  selectedType: IFormRowType;
  show: boolean;
  onClose: () => void;
  onSelectType: (type: IFormRowType) => void;
}

export function ProcedureTypeSelectSheet({ selectedType, onSelectType, ...sheet }: Props) {
  const { t } = useTranslation();
  const { options } = useProcedureTypeOptions();
  return (
    <ChoiceSheet
      {...sheet}
      title={t("procedures-form::procedureTypeSelectSheetHeader")}
      options={options.map(({ type, label }) => ({ value: type, label, image: <KindIcon type={type} /> }))}
      selected={selectedType}
      onChange={onSelectType}
    />
  );
}
