import { Path } from "react-native-svg";
import type { IFormRowType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { useProcedureTypeOptions } from "#/procedures/editor/kinds/useProcedureTypeOptions";
import { Colors } from "#/theme/Colors";
import { Icon } from "#/theme/icons/Icon";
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
      options={options.map(({ type, label, icon }) => ({
        value: type,
        label,
        image: (
          <Icon fill={Colors.iconEmphasis}>
            <Path d={icon} />
          </Icon>
        ),
      }))}
      selected={selectedType}
      onChange={onSelectType}
    />
  );
}
