import { StyleSheet } from "react-native";
import { IFormRowType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { KindIcon } from "#/procedures/editor/kinds/KindIcon";
import { useProcedureTypeOptions } from "#/procedures/editor/kinds/useProcedureTypeOptions";
import { Dimensions } from "#/theme/Dimensions";
import { OptionRow } from "#/ui/sheets/OptionRow";
import { OptionsSheet } from "#/ui/sheets/OptionsSheet";
import { ThemedText } from "#/ui/text/ThemedText";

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
    <OptionsSheet
      {...sheet}
      options={options}
      getId={({ type }) => type}
      components={{
        Header: (
          <ThemedText
            role="heading"
            color="textDefault"
            size="Normal"
            weight="SemiBold"
            style={styles.header}
          >
            {t("procedures-form::procedureTypeSelectSheetHeader")}
          </ThemedText>
        ),
        Row: (option, index, onCloseSheet) => (
          <OptionRow
            option={option}
            height={50}
            image={<KindIcon type={option.type} />}
            label={({ label }) => (
              <ThemedText color="textDefault" size="Normal" numberOfLines={1}>
                {label}
              </ThemedText>
            )}
            isSelected={option.type === selectedType}
            showBottomBorder={index < options.length - 1}
            onPress={() => void onCloseSheet().then(() => onSelectType(option.type))}
          />
        ),
      }}
    />
  );
}

const styles = StyleSheet.create({
  header: { padding: 2 * Dimensions.baseUnit, paddingTop: Dimensions.baseUnit },
});
