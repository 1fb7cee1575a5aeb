import { StyleSheet, View } from "react-native";
import { getGenderContextForEntityLabel, useTexts } from "#/i18n/entityLabels";
import { baseUnit } from "#/theme/Dimensions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { CheckMark } from "#/ui/controls/CheckBox";
import { DescriptionInput } from "#/ui/inputs/DescriptionInput";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { ListRow } from "#/ui/rows/ListRow";
import { Rows } from "#/ui/rows/Rows";
import { SectionHeader } from "#/ui/rows/SectionHeader";
import { ThemedText } from "#/ui/text/ThemedText";
import type { ExportChoice } from "#/workorders/details/export/exportOptions";
import {
  ExportTitle,
  ExportWorkOrderAsPDFOptions,
} from "#/workorders/details/export/ExportWorkOrderAsPDFOptions";
import type { ISendWorkOrderAsEmailVendorFragment } from "#/workorders/details/export/SendWorkOrderAsEmailVendor.generated";

interface Props {
  /** Vendors reply to the person's own address. */
  hasEmail: boolean;
  choice: ExportChoice;
  vendors: readonly ISendWorkOrderAsEmailVendorFragment[];
  vendorsWithoutEmail: readonly ISendWorkOrderAsEmailVendorFragment[];
  selectedIds: readonly number[];
  customMessage: string;
  onChangeMessage: (text: string) => void;
  onToggleVendor: (vendorId: number) => void;
}

const TEXTS = "workOrders::sendWorkOrderAsEmail";

export function SendWorkOrderAsEmailView({
  hasEmail,
  choice,
  vendors,
  vendorsWithoutEmail,
  selectedIds,
  customMessage,
  onChangeMessage,
  onToggleVendor,
}: Props) {
  const { t, i18n, labels } = useTexts();
  if (!hasEmail)
    return (
      <ThemedText color="textDefault" size="Normal" style={styles.notice}>
        {t(`${TEXTS}.noEmailError`, labels)}
      </ThemedText>
    );

  return (
    <KeyboardAvoidingWrapper>
      <FormScrollView backgroundColor="backgroundDefault">
        <ExportWorkOrderAsPDFOptions {...choice} />
        <View style={styles.message}>
          <ExportTitle>{t(`${TEXTS}.customMessage`)}</ExportTitle>
          <DescriptionInput
            placeholder={t(`${TEXTS}.customMessagePlaceholder`)}
            value={customMessage}
            onChangeText={onChangeMessage}
          />
        </View>
        <SectionHeader
          title={t("countEntitySelected", {
            count: selectedIds.length,
            entity: labels.vendor,
            entities: labels.vendors,
            context: getGenderContextForEntityLabel(i18n, "vendor"),
          })}
        />
        <Rows>
          {vendors.map(({ id, name, emails }) => (
            <ListRow
              key={id}
              role="checkbox"
              aria-checked={selectedIds.includes(id)}
              style={styles.row}
              onPress={() => onToggleVendor(id)}
              rightIcon={<CheckMark isChecked={selectedIds.includes(id)} size={24} />}
              body={
                <View>
                  <ThemedText color="textDefault" size="Normal">
                    {name}
                  </ThemedText>
                  {emails.length > 1 && (
                    <ThemedText color="textSupporting" size="Small" numberOfLines={1}>
                      {emails.join(", ")}
                    </ThemedText>
                  )}
                </View>
              }
            />
          ))}
        </Rows>
        {vendorsWithoutEmail.length > 0 && (
          <SectionHeader title={t("vendors::vendorsWithNoEmailContacts", labels)} />
        )}
        <Rows>
          {vendorsWithoutEmail.map(({ id, name }) => (
            <ListRow
              key={id}
              disabled
              rightIcon={null}
              style={styles.row}
              body={
                <ThemedText color="textSupporting" size="Normal">
                  {name}
                </ThemedText>
              }
            />
          ))}
        </Rows>
      </FormScrollView>
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  notice: { padding: 2 * baseUnit },
  message: { paddingHorizontal: 2 * baseUnit, paddingBottom: 2 * baseUnit },
  row: { minHeight: 6.5 * baseUnit },
});
