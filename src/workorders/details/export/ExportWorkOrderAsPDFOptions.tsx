import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { IExportOptionCosts, IExportOptionImage } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { useOrganizationFlags } from "#/session/organizationFlags";
import { baseUnit } from "#/theme/Dimensions";
import { TappableCheckBoxWithLabel, TappableRadioWithLabel } from "#/ui/controls/MarkWithLabel";
import { SegmentedControl } from "#/ui/controls/SegmentedControl";
import { ThemedText } from "#/ui/text/ThemedText";
import type { ExportChoice, ExportOptions } from "#/workorders/details/export/exportOptions";
import { getPDFProcedureOptions2 } from "#/workorders/details/export/getPDFProcedureOptions2";

const IMAGE_SIZES = [
  [IExportOptionImage.ThumbnailSize, "small"],
  [IExportOptionImage.RegularSize, "regular"],
  [IExportOptionImage.FullSize, "full"],
  [IExportOptionImage.OriginalSize, "original"],
  [IExportOptionImage.ShowAsFile, "file"],
] as const;

const MARK_SIZE = 24;

type YesOrNo = {
  [Name in keyof ExportOptions]: ExportOptions[Name] extends boolean ? Name : never;
}[keyof ExportOptions];

export function ExportWorkOrderAsPDFOptions({
  exportOptions: options,
  customFields,
  onChange,
}: ExportChoice) {
  const { t, labels } = useTexts();
  const flags = useOrganizationFlags();

  const hasCosts = [
    flags.partsInventoryModule,
    flags.workOrderTimeModule,
    flags.workOrderExpenditureModule,
  ].some((flag) => flag?.enabled);
  const includesCosts = options.costs === IExportOptionCosts.Detailed;
  const included = options.includedCustomFields;
  const includesAllFields = included.length === customFields.length;
  const toggleField = (label: string) =>
    onChange({
      includedCustomFields: included.includes(label)
        ? included.filter((other) => other !== label)
        : [label, ...included],
    });
  const renderOption = (name: YesOrNo, label: string, child?: ReactNode) => (
    <>
      <TappableCheckBoxWithLabel
        size={MARK_SIZE}
        label={label}
        isChecked={options[name]}
        onPress={() => onChange({ [name]: !options[name] })}
      />
      {options[name] && child && <View style={styles.children}>{child}</View>}
    </>
  );

  return (
    <View style={styles.panel}>
      <ExportTitle>{t("export-data::imageSize")}</ExportTitle>
      <SegmentedControl
        values={IMAGE_SIZES.map(([, name]) => t(`export-data::imageFormats.${name}`))}
        selectedIndex={IMAGE_SIZES.findIndex(([size]) => size === options.images)}
        onTabPress={(index) => onChange({ images: IMAGE_SIZES[index]?.[0] })}
      />

      <ExportTitle>{t("export-data::include")}</ExportTitle>
      {hasCosts && (
        <TappableCheckBoxWithLabel
          size={MARK_SIZE}
          label={t("componentLabels.costs")}
          isChecked={includesCosts}
          onPress={() =>
            onChange({ costs: includesCosts ? IExportOptionCosts.None : IExportOptionCosts.Detailed })
          }
        />
      )}
      {renderOption("attachments", t("export-data::pdfOptions.attachments"))}
      {renderOption(
        "includeBasicInformation",
        t("export-data::pdfOptions.includeBasicInfo"),
        renderOption("includeLocationAddress", t("export-data::pdfOptions.includeLocationAddress", labels)),
      )}
      {renderOption("comments", t("export-data::pdfOptions.comments"))}
      {renderOption("events", t("workOrders::workOrderHistory", labels))}
      {flags.vendorModuleEnabled &&
        renderOption(
          "vendors",
          labels.vendors,
          renderOption("vendorInformation", t("export-data::pdfOptions.includeContactInfo")),
        )}
      {renderOption("signatureBox", t("export-data::pdfOptions.signatureLine"))}
      <TappableCheckBoxWithLabel
        size={MARK_SIZE}
        label={t("componentLabels.customFields")}
        isChecked={includesAllFields}
        onPress={() => onChange({ includedCustomFields: includesAllFields ? [] : customFields })}
      />
      <View style={styles.children}>
        {customFields.map((label) => (
          <TappableCheckBoxWithLabel
            key={label}
            size={MARK_SIZE}
            label={label}
            isChecked={included.includes(label)}
            onPress={() => toggleField(label)}
          />
        ))}
      </View>

      <ExportTitle>{t("procedures::procedureFormat", labels)}</ExportTitle>
      {getPDFProcedureOptions2({ t }).map(({ value, label }) => (
        <TappableRadioWithLabel
          key={value}
          size={MARK_SIZE}
          label={label}
          isChecked={value === options.formFields}
          onPress={() => onChange({ formFields: value })}
        />
      ))}
    </View>
  );
}

export const ExportTitle = ({ children }: { children: string }) => (
  <ThemedText
    role="heading"
    aria-level={2}
    color="textDefault"
    size="Normal"
    weight="SemiBold"
    style={styles.title}
  >
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({
  panel: { gap: 2.5 * baseUnit, paddingHorizontal: 2 * baseUnit, paddingBottom: baseUnit },
  title: { marginTop: 2 * baseUnit },
  children: { gap: 2.5 * baseUnit, marginLeft: 4 * baseUnit },
});
