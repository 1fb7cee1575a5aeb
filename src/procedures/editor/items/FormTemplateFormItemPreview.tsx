import type { ReactElement } from "react";
import { StyleSheet, View } from "react-native";
import { IFormRowType } from "#/data/schema.generated";
import { getDateFormatFromLocaleCode } from "#/i18n/dateStyles";
import { useTexts } from "#/i18n/entityLabels";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { FormTemplateFormItemChoices } from "#/procedures/editor/choices/FormTemplateFormItemChoices";
import type { ItemProps } from "#/procedures/editor/editorProps";
import { PaperClipIcon } from "#/procedures/editor/icons";
import { AsideText } from "#/procedures/fields/AsideText";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import type { IconComponent } from "#/theme/icons/Icon";
import { CameraIcon } from "#/ui/icons/actions";
import { DatePickerButton } from "#/ui/inputs/DatePickerButton";
import { ThemedText } from "#/ui/text/ThemedText";

/** What those who fill in the field will see. The type of the result keeps a kind from being forgotten. */
export function FormTemplateFormItemPreview(props: ItemProps): ReactElement | null {
  const { type, meter, isDateAndTime } = props.item;
  const { t, i18n, labels } = useTexts();
  const { userLocalizationInfo, orgLocalizationInfo } = useLocalizationInformation();

  switch (type) {
    case IFormRowType.Text:
      return <InputPreview text={t("procedures-form::formItemPreview.text")} />;
    case IFormRowType.Number:
      return <InputPreview text={t("procedures-form::formItemPreview.number")} />;
    case IFormRowType.NumberAmount:
      return (
        <InputPreview
          text={t("procedures-form::formItemPreview.amount")}
          unit={orgLocalizationInfo.currency.currencySymbol}
        />
      );
    case IFormRowType.Meter:
      return <InputPreview text={t("procedures-form::formItemPreview.meter", labels)} unit={meter?.unit} />;
    case IFormRowType.Checklist:
    case IFormRowType.Radio:
    case IFormRowType.RadioStandardTest:
    case IFormRowType.RadioYesnona:
      return <FormTemplateFormItemChoices {...props} />;
    case IFormRowType.File:
      return (
        <FormItemFilePlaceholder
          text={t("procedures-form::items.attachment.defaultPlacehoder")}
          icon={PaperClipIcon}
        />
      );
    case IFormRowType.FileImg:
      return (
        <FormItemFilePlaceholder
          text={t("procedures-form::items.attachment.filePlaceholder")}
          icon={CameraIcon}
        />
      );
    case IFormRowType.FileSignature:
      return <FormItemFilePlaceholder text={t("procedures-form::items.attachment.signaturePlaceholder")} />;
    case IFormRowType.Date:
      return (
        <View style={styles.untouchable}>
          <DatePickerButton
            inputStyle="procedure"
            isDisabled
            activeState={false}
            dateFormat={getDateFormatFromLocaleCode(
              i18n,
              userLocalizationInfo.dateFormatLocale,
              !isDateAndTime,
            )}
          />
        </View>
      );
    case IFormRowType.Check:
    case IFormRowType.Header:
    case IFormRowType.Unsupported:
      return null;
  }
}

const InputPreview = ({ text, unit }: { text: string; unit?: string | null }) => (
  <View style={[fieldStyles.line, styles.shaded]}>
    <AsideText style={fieldStyles.lineText}>{text}</AsideText>
    {!!unit && (
      <ThemedText color="textSupporting" size="Small">
        {unit}
      </ThemedText>
    )}
  </View>
);

const FormItemFilePlaceholder = ({ text, icon: Picture }: { text: string; icon?: IconComponent }) => (
  <View style={[fieldStyles.line, styles.file, Picture && styles.tinted]}>
    {Picture && <Picture fill={Colors.iconEmphasis} />}
    <ThemedText color="textEmphasis" size="Small">
      {text}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  untouchable: { pointerEvents: "none" },
  shaded: { borderColor: Colors.borderSubtle, backgroundColor: Colors.backgroundShade },
  file: { justifyContent: "center", minHeight: 8 * baseUnit, borderColor: Colors.accent },
  tinted: { borderWidth: 0, backgroundColor: Colors.accentTint },
});
