import { StyleSheet, View } from "react-native";
import { ICustomFieldType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { getCustomFieldSelect } from "#/layouts/details";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { BorderedTextInput } from "#/ui/inputs/BorderedTextInput";
import { MAX_FORM_CUSTOM_FIELD_CHAR_LIMIT } from "#/ui/inputs/characterLimits";
import { CustomFieldDateInput } from "#/ui/inputs/CustomFieldDateInput";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { ResettableSectionRow } from "#/ui/rows/ResettableSectionRow";

export interface CustomField {
  label: string;
  type: ICustomFieldType;
  /** What can be chosen in a field with a single choice. */
  options?: readonly string[] | null;
  description?: string | null;
}

interface Props {
  componentId: string;
  customField: CustomField;
  /** Empty if there is none. */
  value: string;
  onChange: (value: string) => void;
}

/** The input of a field that the organization has defined. Its value is always a text. */
export function CustomFieldInput({ componentId, customField, value, onChange }: Props) {
  const { t } = useTranslation();
  const { label, type, options, description } = customField;
  const text = {
    "aria-label": label,
    value,
    onChangeText: onChange,
    warningLength: MAX_FORM_CUSTOM_FIELD_CHAR_LIMIT,
  };
  const textPlaceholder = description || t("common::placeholders.text");

  switch (type) {
    case ICustomFieldType.Oneline:
      return <BorderedTextInput {...text} placeholder={textPlaceholder} />;
    case ICustomFieldType.Multiline:
      return <BorderedTextInput {...text} placeholder={textPlaceholder} multiline numberOfLines={2} />;
    case ICustomFieldType.Number:
      return (
        <BorderedTextInput
          {...text}
          placeholder={description || "0"}
          keyboardType={ZLKeyboardTypes.AllNumbers}
        />
      );
    case ICustomFieldType.SingleSelect:
      return (
        <View style={styles.box}>
          <View style={styles.row}>
            <ResettableSectionRow
              aria-label={`${label}, ${value || t("common::actions.choose")}`}
              label={value}
              labelNormal
              labelFullWidth
              inheritBackgroundColor
              content={value ? undefined : t("common::actions.choose")}
              hasValue={!!value}
              onReset={() => onChange("")}
              onPress={() =>
                void navigation.push(
                  componentId,
                  getCustomFieldSelect({
                    selectedOption: value,
                    options: [...(options ?? [])],
                    label,
                    onChange,
                  }),
                )
              }
            />
          </View>
        </View>
      );
    case ICustomFieldType.Date:
    case ICustomFieldType.Datetime:
      return (
        <CustomFieldDateInput
          label={label}
          value={value}
          isDateAndTime={type === ICustomFieldType.Datetime}
          onDateChange={onChange}
        />
      );
    default:
      // A type that this version of the app doesn't know yet.
      return null;
  }
}

const styles = StyleSheet.create({
  // Boxed like the other inputs, so that "Choose" visibly belongs to the field's name above it.
  box: {
    borderWidth: 1,
    borderColor: Colors.borderDefault,
    borderRadius,
  },
  // Makes up for the row's padding, which is larger than an input's.
  row: { margin: -0.5 * baseUnit },
});
