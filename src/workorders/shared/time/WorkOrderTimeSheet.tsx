import { StyleSheet, View } from "react-native";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { IWorkOrderTimeType } from "#/data/schema.generated";
import type { FormUpdate } from "#/data/store/createFormSlice";
import type { WorkOrderTimeDraft, WorkOrderTimeForm } from "#/data/store/workOrderTimeForm";
import { secondsToHours } from "#/i18n/durations";
import { useTranslation } from "#/i18n/i18n";
import { readAmount } from "#/i18n/numbers";
import { isShortDevice } from "#/platform/device/deviceClasses";
import { useAuthUserRole } from "#/session/AuthUserContext";
import { isPermissionAllowed, useOrganizationPermissions } from "#/session/organizationPermissions";
import { baseUnit } from "#/theme/Dimensions";
import { pickValue } from "#/ui/pickers/pickValue";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { BOTTOM_SHEET_HEIGHTS } from "#/ui/sheets/sheetMeasures";
import { EntrySheet } from "#/workorders/details/entries/EntrySheet";
import { DurationFields, readDuration, toDurationFields } from "#/workorders/shared/time/DurationFields";
import { HourlyRateField } from "#/workorders/shared/time/HourlyRateField";
import { TimeTypePicker } from "#/workorders/shared/time/TimeTypePicker";

/** In the currency's main unit. */
const MAX_COST = 20_000_000;

/** What the person has changed, and what the sheet shows of the rest. */
export interface TimeSheetResult extends Omit<WorkOrderTimeForm, "workOrderId"> {
  /** In seconds. */
  duration: number;
}

interface Props {
  /** What the person has changed so far. */
  form?: Partial<WorkOrderTimeDraft>;
  /** Shown where nothing was changed. */
  defaultForm?: Partial<WorkOrderTimeDraft>;
  /** The duration of the edited entry, in seconds. The fields show only minutes, so it is kept until they change. */
  duration?: number;
  /** Whose time it is, where the screen says so. */
  userId?: number;
  /** Begins with the person whose time it is, if the signed-in one may choose. */
  asksForUser?: boolean;
  /** Only the category and the rate. */
  isStopwatch?: boolean;
  /** Only the category. */
  hidesRate?: boolean;
  onChange: (changes: FormUpdate<WorkOrderTimeDraft>) => void;
  /** Says whether it was taken. */
  onSubmit: (result: TimeSheetResult) => Promise<boolean>;
  onClose: () => void;
}

export function WorkOrderTimeSheet({
  form = {},
  defaultForm,
  asksForUser = false,
  isStopwatch = false,
  hidesRate = false,
  onChange,
  onSubmit,
  onClose,
  ...given
}: Props) {
  const { t } = useTranslation();
  const myId = useAuthUserRole().user?.id ?? 0;
  const { workOrderTimes } = useOrganizationPermissions();
  const mayPickUser = isPermissionAllowed(workOrderTimes?.create) && !isStopwatch;
  const isEditing = isStopwatch || given.duration !== undefined;

  const userId = isStopwatch ? myId : pickValue(form, defaultForm, "userId", given.userId ?? myId);
  const type = pickValue(form, defaultForm, "type", IWorkOrderTimeType.Work);
  const rate = pickValue(form, defaultForm, "hourlyRate", "");
  // Whoever may not see what somebody earns would take their rate away.
  const mayEditRate = isPermissionAllowed(workOrderTimes?.editRate, { me: userId === myId });
  const stored = toDurationFields(given.duration ?? 0);
  const { hours = stored.hours, minutes = stored.minutes } = form;
  const keptDuration = hours === stored.hours && minutes === stored.minutes ? given.duration : undefined;
  const duration = keptDuration ?? readDuration({ hours, minutes });
  const typedRate = readAmount(rate.trim() || "0");
  const isOther = type === IWorkOrderTimeType.Other;

  async function submit(): Promise<boolean> {
    if (duration === undefined || typedRate === undefined) return false;
    if (Math.round(secondsToHours(duration) * typedRate) >= MAX_COST) {
      const refusal = new Error(t("work-orders-time::errors.invalidRate"));
      logErrorAndGetMessage(refusal, "WorkOrderTimeSheet::handleSubmit");
      showErrorAlert(refusal);
      return false;
    }
    return onSubmit({
      duration,
      type,
      userId,
      ...(form.description !== undefined && { description: form.description }),
      ...(mayEditRate &&
        (rate !== "" || form.hourlyRate !== undefined) && { hourlyRate: rate.trim() ? typedRate : null }),
    });
  }

  function pickUser(picked: number): void {
    if (picked === userId) return;
    // The rate was the former one's. After a slip, the right person gets theirs back.
    const hourlyRate = picked === defaultForm?.userId ? defaultForm.hourlyRate : "";
    onChange({ userId: picked, hourlyRate });
  }

  const description = (
    <View style={styles.description}>
      <BottomSheet.InputLabel optional>{t("placeholders.description")}</BottomSheet.InputLabel>
      <BottomSheet.Input
        aria-label={t("placeholders.description")}
        placeholder={t("placeholders.description")}
        value={pickValue(form, defaultForm, "description", "")}
        onChangeText={(description) => onChange({ description })}
      />
    </View>
  );

  const entryTitle = isEditing ? "work-orders-time::editingTimeEntry" : "work-orders-time::addTimeManuallay";
  return (
    <EntrySheet
      titles={{
        UserSelect: t("actions.selectUser"),
        TypeSelect: t(
          isEditing ? "work-orders-time::changeTimeCategory" : "work-orders-time::selectTimeCategory",
        ),
        Inputs: t(isStopwatch ? "work-orders-time::setHourlyRate" : entryTitle),
      }}
      firstStep={asksForUser && mayPickUser ? "UserSelect" : "TypeSelect"}
      mayPickUser={mayPickUser}
      userId={userId}
      userHeight={BOTTOM_SHEET_HEIGHTS.BIG}
      typePicker={
        <TimeTypePicker
          selected={type}
          footer={isOther && description}
          onPick={(type) => onChange({ type })}
        />
      }
      typeHeight={isOther && !isShortDevice ? BOTTOM_SHEET_HEIGHTS.MEDIUM : BOTTOM_SHEET_HEIGHTS.DEFAULT}
      isValid={
        duration !== undefined &&
        typedRate !== undefined &&
        (isStopwatch || keptDuration !== undefined || !!(hours + minutes).trim())
      }
      onPickUser={pickUser}
      onSubmit={submit}
      onClose={onClose}
    >
      {!hidesRate && (
        <>
          {!isStopwatch && <DurationFields hours={hours} minutes={minutes} onChange={onChange} />}
          <HourlyRateField userId={userId} value={rate} onChange={(hourlyRate) => onChange({ hourlyRate })} />
        </>
      )}
    </EntrySheet>
  );
}

const styles = StyleSheet.create({
  description: { paddingHorizontal: 1.5 * baseUnit, paddingBottom: 3 * baseUnit },
});
