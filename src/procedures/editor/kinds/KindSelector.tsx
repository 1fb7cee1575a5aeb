import { useState } from "react";
import { IFormRowType } from "#/data/schema.generated";
import { hideKeyboard } from "#/platform/controls/keyboard";
import { DropDownButton } from "#/procedures/editor/items/DropDownButton";
import { ProcedureTypeSelectSheet } from "#/procedures/editor/kinds/ProcedureTypeSelectSheet";
import { useProcedureTypeOptions } from "#/procedures/editor/kinds/useProcedureTypeOptions";

interface Props {
  type: IFormRowType;
  onSelect: (type: IFormRowType) => void;
}

export function KindSelector({ type, onSelect }: Props) {
  const { getProcedureTypeLabel } = useProcedureTypeOptions();
  const [isOpen, setOpen] = useState(false);

  function open() {
    hideKeyboard();
    setOpen(true);
  }

  return (
    <>
      <DropDownButton text={getProcedureTypeLabel(type)} onPress={open} />
      <ProcedureTypeSelectSheet
        selectedType={type}
        show={isOpen}
        onClose={() => setOpen(false)}
        onSelectType={onSelect}
      />
    </>
  );
}
