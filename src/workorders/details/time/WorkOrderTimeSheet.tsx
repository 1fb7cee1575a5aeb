/*
 * A bottom sheet with two steps, the category and then the hourly rate, that edits a draft owned
 * by the parent. Each edit goes up through onChange and comes back in form; what is shown is
 * picked from form, then defaultForm, then a fallback. Finishing the second step submits the draft
 * and closes the sheet. Closing discards the draft and goes back to the first step.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { IWorkOrderTimeType } from "#/data/schema.generated";
import type { WorkOrderTimeDraft, WorkOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { useTranslation } from "#/i18n/i18n";
import { numberify } from "#/i18n/numbers";
import { isShortDevice } from "#/platform/device/deviceClasses";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { pickValue } from "#/ui/pickers/pickValue";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { BOTTOM_SHEET_HEIGHTS } from "#/ui/sheets/sheetMeasures";
import { Dimensions } from "#/theme/Dimensions";
import { HourlyRateField } from "#/workorders/details/time/HourlyRateField";
import { TimeTypePicker } from "#/workorders/details/time/TimeTypePicker";

interface Props {
  show: boolean;
  /** What the person has changed so far. */
  form?: Partial<WorkOrderTimeDraft>;
  /** Shown where nothing was changed. */
  defaultForm?: Partial<WorkOrderTimeDraft>;
  /** Null discards the changes. */
  onChange: (changes: Partial<WorkOrderTimeDraft> | null) => void;
  /**
   * Gets the rate as a number or null, whereas the draft holds it as typed text.
   */
  onSubmit: (changes: Partial<WorkOrderTimeForm>) => void;
  onClose: () => void;
}

/** What the time of a stopwatch will be logged as: first its category, then its rate. */
export function WorkOrderTimeSheet({ show, form = {}, defaultForm, onChange, onSubmit, onClose }: Props) {
  const { t } = useTranslation();
  const userId = useAuthUserRole().user?.id ?? 0;
  // Kept here and not in the draft, so moving between the steps loses nothing that was entered.
  const [step, setStep] = useState<"TypeSelect" | "ManualTimeInput">("TypeSelect");
  const type = pickValue(form, defaultForm, "type", IWorkOrderTimeType.Work);
  const rate = pickValue(form, defaultForm, "hourlyRate", "");
  const isOther = type === IWorkOrderTimeType.Other;

  const submit = () => {
    // The typed rate is taken out of the changes, as its text must not be submitted in place of
    // the number.
    const { hourlyRate: typedRate, ...changes } = form;
    // Tells an untouched rate from an emptied one. With no rate in either form the key is left
    // out. If the draft has the key but the rate is empty, null is sent. A rate that comes only
    // from defaultForm is sent as a number too.
    const isRateKnown = rate !== "" || typedRate !== undefined;
    onSubmit({ ...changes, type, userId, ...(isRateKnown && { hourlyRate: rate ? numberify(rate) : null }) });
  };

  // Used only as the picker's footer when the category is Other, which is also when the sheet is
  // made taller on devices that aren't short.
  const description = (
    <View style={styles.field}>
      <BottomSheet.InputLabel optional>{t("placeholders.description")}</BottomSheet.InputLabel>
      <BottomSheet.Input
        aria-label={t("placeholders.description")}
        placeholder={t("placeholders.description")}
        value={pickValue(form, defaultForm, "description", "")}
        onChangeText={(description) => onChange({ description })}
      />
    </View>
  );

  return (
    <BottomSheet
      show={show}
      height={isOther && !isShortDevice ? BOTTOM_SHEET_HEIGHTS.MEDIUM : BOTTOM_SHEET_HEIGHTS.DEFAULT}
      enableDynamicHeight={step === "ManualTimeInput"}
      enableContentPadding={false}
      closeButton={null}
      onClose={() => {
        onChange(null);
        // The step is state of this component, which can outlive a closing, so without this the
        // sheet could open again at the rate.
        setStep("TypeSelect");
        onClose();
      }}
    >
      {({ onCloseSheet }) =>
        step === "TypeSelect" ? (
          <>
            <BottomSheet.Header
              style={styles.header}
              title={t("work-orders-time::changeTimeCategory")}
              doneText={t("actions.next")}
              onCancel={() => void onCloseSheet()}
              onDone={() => setStep("ManualTimeInput")}
            />
            <TimeTypePicker
              selected={type}
              footer={isOther && description}
              onPick={(type) => onChange({ type })}
            />
          </>
        ) : (
          <>
            <BottomSheet.Header
              style={styles.header}
              title={t("work-orders-time::setHourlyRate")}
              cancelText={t("actions.back")}
              onCancel={() => setStep("TypeSelect")}
              onDone={() => {
                // Comes before closing, because the sheet's onClose discards the draft that is
                // submitted here.
                submit();
                void onCloseSheet();
              }}
            />
            <View style={styles.field}>
              <HourlyRateField
                userId={userId}
                value={rate}
                onChange={(hourlyRate) => onChange({ hourlyRate })}
              />
            </View>
          </>
        )
      }
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 1.5 * Dimensions.baseUnit, paddingBottom: Dimensions.baseUnit },
  field: { paddingHorizontal: 1.5 * Dimensions.baseUnit, paddingBottom: 3 * Dimensions.baseUnit },
});
