import { expect, test } from "vitest";
import { ITriggerCondition } from "#/data/schema.generated";
import type { MeterTriggerForm } from "#/data/store/meterTriggerForm";
import { i18n } from "#/i18n/i18n";
import { getTriggerErrors } from "#/meters/triggers/form/getTriggerErrors";
import { DEFAULT_METER_TRIGGER_FORM } from "#/meters/triggers/triggerModel";

const { IncrementedBy, DecrementedBy, IsLess } = ITriggerCondition;

test.each<[Partial<MeterTriggerForm>, string[]]>([
  [{ condition: IncrementedBy, amount: "0.5" }, []],
  [{ condition: IncrementedBy, amount: "0" }, ["Amount must be greater than 0."]],
  [{ condition: DecrementedBy, amount: "-50" }, ["Amount must be greater than 0."]],
  [{ condition: IsLess, amount: "-50" }, []],
  [{ condition: IsLess, amount: " " }, ["Amount is required."]],
  [{ condition: IsLess, amount: "1..5" }, ["Amount must be a number."]],
  [{ condition: IsLess, amount: "5", dataPointsNumerator: "2.5" }, ["Enter a whole number."]],
  [{ condition: IsLess, amount: "5", period: "soon" }, ["Value must be a number."]],
])("%j: %j", (values, errors) => {
  const found = getTriggerErrors(i18n.t, { ...DEFAULT_METER_TRIGGER_FORM, ...values }, "Backwash");
  expect(Object.values(found).filter(Boolean)).toEqual(errors);
});
