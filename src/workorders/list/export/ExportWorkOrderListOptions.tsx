import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import {
  type IExportOptionFormFields,
  type IFirstDayOfWeek,
  IWorkOrderReportingRangeType,
} from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { Chevron } from "#/ui/rows/Chevron";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { TappableCheckBoxWithLabel, TappableRadioWithLabel } from "#/ui/controls/MarkWithLabel";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ThemedText } from "#/ui/text/ThemedText";
import { Touchable } from "#/ui/controls/Touchable";
import type { DateRange } from "#/workorders/list/export/dateRange";
import { DateRangeCalendarPicker } from "#/workorders/list/export/DateRangeCalendarPicker";
import { getPDFProcedureOptions2 } from "#/workorders/details/export/getPDFProcedureOptions2";

export interface ExportOptions {
  dateRange: DateRange;
  /** A work order is included if one of these dates falls into the range. */
  rangeTypes: IWorkOrderReportingRangeType[];
  displayOneWoPerPage: boolean;
  includeSignatureBlock: boolean;
  procedureFormat: IExportOptionFormFields;
}

interface Props {
  options: ExportOptions;
  firstDayOfWeek?: IFirstDayOfWeek | null;
  onChange: (changes: Partial<ExportOptions>) => void;
  onGoToDesktop: () => void;
}

const { Completed, Created, DueDate } = IWorkOrderReportingRangeType;
/** In the order in which they are sent. */
const rangeTypes = [Completed, Created, DueDate];

const MARK_SIZE = 24;

export function ExportWorkOrderListOptions({ options, firstDayOfWeek, onChange, onGoToDesktop }: Props) {
  const { t, i18n, labels } = useTexts();

  const renderRangeType = (type: IWorkOrderReportingRangeType, label: string) => {
    const isChecked = options.rangeTypes.includes(type);
    const toggle = () =>
      onChange({
        rangeTypes: rangeTypes.filter((other) => options.rangeTypes.includes(other) !== (other === type)),
      });
    return (
      <TappableCheckBoxWithLabel label={label} isChecked={isChecked} size={MARK_SIZE} onPress={toggle} />
    );
  };

  return (
    <FormScrollView backgroundColor="backgroundDefault" contentContainerStyle={styles.content}>
      <DateRangeCalendarPicker
        dateRange={options.dateRange}
        firstDayOfWeek={firstDayOfWeek}
        onChange={(dateRange) => onChange({ dateRange })}
      />
      <Options title={t("export-data::workOrdersToInclude", labels)}>
        {renderRangeType(Created, t("export-data::plannedOrCreated"))}
        {renderRangeType(DueDate, t("export-data::due"))}
        {renderRangeType(Completed, t("completed"))}
      </Options>
      <Options title={t("export-data::additionalOptions")}>
        <TappableCheckBoxWithLabel
          label={t("export-data::includeSignatureLine")}
          isChecked={options.includeSignatureBlock}
          size={MARK_SIZE}
          onPress={() => onChange({ includeSignatureBlock: !options.includeSignatureBlock })}
        />
        <TappableCheckBoxWithLabel
          label={t("export-data::oneWorkOrderPerPage", labels)}
          isChecked={options.displayOneWoPerPage}
          size={MARK_SIZE}
          onPress={() => onChange({ displayOneWoPerPage: !options.displayOneWoPerPage })}
        />
      </Options>
      <Options title={t("procedures::procedureFormat", labels)}>
        {getPDFProcedureOptions2(i18n).map(({ value, label }) => (
          <TappableRadioWithLabel
            key={value}
            label={label}
            isChecked={value === options.procedureFormat}
            size={MARK_SIZE}
            onPress={() => onChange({ procedureFormat: value })}
          />
        ))}
      </Options>
      <View style={styles.desktop}>
        <ThemedText color="textSupporting" size="Small">
          {t("export-data::csvExportOnDesktop")}
        </ThemedText>
        <Touchable style={styles.link} hitSlop={10} onPress={onGoToDesktop}>
          <ThemedText color="textEmphasis" size="Normal">
            {t("actions.goToDesktopVersion")}
          </ThemedText>
          <Chevron fill={Colors.iconEmphasis} />
        </Touchable>
      </View>
    </FormScrollView>
  );
}

const Options = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="group" aria-label={title} style={styles.options}>
    <ThemedText color="textDefault" size="Normal" weight="SemiBold">
      {title}
    </ThemedText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  content: { paddingVertical: baseUnit },
  options: { gap: 2.5 * baseUnit, paddingHorizontal: 2 * baseUnit, paddingVertical: 2 * baseUnit },
  desktop: { gap: baseUnit, padding: 2 * baseUnit },
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: baseUnit },
});
