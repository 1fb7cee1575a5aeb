import { IRecurrenceType } from "#/data/schema.generated";
import type { RecurrenceDraft } from "#/data/store/workOrderForm";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { formatOrdinalNumber } from "#/i18n/numbers";
import { formatRecurrence } from "#/i18n/recurrence";
import { useOrganizationExperimentals } from "#/session/organizationExperimentals";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Spacer } from "#/ui/containers/Spacer";
import { SegmentedControl } from "#/ui/controls/SegmentedControl";
import { ThemedText } from "#/ui/text/ThemedText";
import { PeriodicIntervalInput } from "#/workorders/shared/form/schedule/PeriodicIntervalInput";
import {
  changeRecurrence,
  getRecurrenceTypeOptions,
  makeRecurrence,
} from "#/workorders/shared/form/schedule/recurrenceRules";
import { countTo } from "#/workorders/shared/form/schedule/startOffsets";
import { ValuePicker } from "#/workorders/shared/form/schedule/ValuePicker";
import { WeekDayPicker } from "#/workorders/shared/form/schedule/WeekDayPicker";

/** Months that lack a later day take their last one. */
const SHORTEST_MONTH = 28;

const intervals = {
  [IRecurrenceType.Weekly]: { key: "dates::countWeek", max: 52 },
  [IRecurrenceType.Monthly]: { key: "dates::countMonth", max: 24 },
  [IRecurrenceType.Yearly]: { key: "dates::countYear", max: 50 },
  [IRecurrenceType.Daily]: undefined,
  [IRecurrenceType.Periodically]: undefined,
} as const;

interface Props {
  recurrence: RecurrenceDraft;
  /** As it was before. It is back with its type: a wrong one, once corrected, doesn't cost its interval and day. */
  former?: RecurrenceDraft | null;
  /** The due date, on which a yearly work order repeats. */
  date?: string | null;
  onChange: (recurrence: RecurrenceDraft) => void;
}

export function RecurrencePicker({ recurrence, former, date, onChange }: Props) {
  const { t, i18n } = useTranslation();
  const { workOrder } = useEntityLabels();
  const { workOrderPeriodically } = useOrganizationExperimentals();
  const { type, interval, precision } = recurrence;
  const isPeriodic = type === IRecurrenceType.Periodically;
  const types = getRecurrenceTypeOptions(i18n).filter(
    ({ value }) => value !== IRecurrenceType.Periodically || workOrderPeriodically || isPeriodic,
  );
  const every = intervals[type];
  const choose = (chosen: IRecurrenceType) =>
    onChange(former?.type === chosen ? former : makeRecurrence(chosen));
  const handleChange = (changes: Partial<RecurrenceDraft>) => onChange(changeRecurrence(recurrence, changes));
  const formatDay = (day: number) =>
    formatOrdinalNumber(i18n, day) + (day > SHORTEST_MONTH ? ` (${t("dates::orLast")})` : "");

  return (
    <>
      <PaddedContainer>
        <SegmentedControl
          values={types.map(({ label }) => label)}
          selectedIndex={types.findIndex(({ value }) => value === type)}
          onTabPress={(index) => choose(types[index]?.value ?? type)}
        />
      </PaddedContainer>
      <Spacer />
      {every && (
        <ValuePicker
          label={`${t("dates::every")}:`}
          options={countTo(every.max).map((count) => ({ value: count, label: t(every.key, { count }) }))}
          value={interval ?? 1}
          onChange={(count) => handleChange({ interval: count })}
        />
      )}
      {type === IRecurrenceType.Monthly && (
        <ValuePicker
          label={`${t("dates::dayOfMonth")}:`}
          options={countTo(31).map((day) => ({ value: day, label: formatDay(day) }))}
          value={precision?.[0] ?? 1}
          onChange={(day) => handleChange({ precision: [day] })}
        />
      )}
      {(type === IRecurrenceType.Daily || type === IRecurrenceType.Weekly) && (
        <WeekDayPicker value={precision} onChange={(days) => handleChange({ precision: days })} />
      )}
      {isPeriodic && (
        <PeriodicIntervalInput
          value={interval ?? 0}
          onChange={(seconds) => handleChange({ interval: seconds })}
        />
      )}
      <PaddedContainer>
        <ThemedText color="textSupporting" size="Small" textAlign="center">
          {t("workOrders::dateAfterThisWorkOrder", {
            date: formatRecurrence(i18n, recurrence, date),
            workOrder,
          })}
        </ThemedText>
      </PaddedContainer>
    </>
  );
}
