import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { IFormRowType } from "#/data/schema.generated";
import { useTranslation } from "#/i18n/i18n";
import { hideKeyboard, keepsKeyboard } from "#/platform/controls/keyboard";
import type { ItemProps } from "#/procedures/editor/editorProps";
import { MAX_FIELDS_PERMITTED, getFormWarnings } from "#/procedures/editor/fieldLimit";
import { lacksMeter } from "#/procedures/editor/itemRules";
import { FormTemplateFormFieldItem } from "#/procedures/editor/items/FormTemplateFormFieldItem";
import { FormTemplateFormHeaderItem } from "#/procedures/editor/items/FormTemplateFormHeaderItem";
import { fieldStyles } from "#/procedures/fields/fieldStyles";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ExclamationCircleIcon } from "#/ui/icons/states";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props extends ItemProps {
  /** Of the whole procedure; 0 unless the item is focused. */
  fieldsLength: number;
}

/** The frame of one item. A tap on it opens the item for editing. */
export const FormTemplateFormSection = memo(function FormTemplateFormSection({
  fieldsLength,
  ...props
}: Props) {
  const { item, isFocused, errorText, insideTemplate, actions } = props;
  const { t } = useTranslation();
  const isHeading = item.type === IFormRowType.Header;
  const { showWarning, showError } = getFormWarnings(fieldsLength);
  const errorColor = showError ? "error" : undefined;
  const limitColor = showWarning ? "important" : errorColor;
  const hasError = !!errorText || (!insideTemplate && lacksMeter(item));

  return (
    <>
      <Touchable
        role="group"
        aria-label={item.label}
        accessible={false}
        tabIndex={-1}
        activeOpacity={1}
        // A press on a button must not end the typing first: the error of an empty name would appear and move it.
        {...(isFocused && keepsKeyboard)}
        style={[
          isHeading ? styles.heading : fieldStyles.box,
          isFocused &&
            (isHeading
              ? styles.focusedHeading
              : [fieldStyles.focusedBox, { borderColor: Colors[limitColor ?? "accent"] }]),
          hasError && styles.failed,
        ]}
        onPress={() => {
          // On a phone the section that was being edited would keep it, and what is typed next would go there unsaved.
          if (!isFocused) hideKeyboard();
          actions.focus(item.localId);
        }}
      >
        {isHeading ? <FormTemplateFormHeaderItem {...props} /> : <FormTemplateFormFieldItem {...props} />}
      </Touchable>
      {limitColor && (
        <View style={styles.limit}>
          <ExclamationCircleIcon size={16} fill={Colors[limitColor]} />
          <ThemedText color={limitColor} size="Smaller" style={styles.limitText}>
            {t(`procedures-form::${showWarning ? "approachingFieldLimit" : "exceededFieldLimit"}`, {
              count: fieldsLength,
              maxFieldCount: MAX_FIELDS_PERMITTED,
            })}
          </ThemedText>
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 14, borderWidth: 1, borderColor: "transparent", borderRadius },
  focusedHeading: { backgroundColor: Colors.accentTint },
  failed: { borderColor: Colors.error },
  limit: { flexDirection: "row", alignItems: "center", gap: baseUnit },
  limitText: { flex: 1 },
});
