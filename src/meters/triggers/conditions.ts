import { ITriggerCondition } from "#/data/schema.generated";

const { IsGreater, IsLess, IsEqual, IncrementedBy, DecrementedBy } = ITriggerCondition;

/** In the order in which they are offered. */
export const TRIGGER_CONDITIONS = [IsGreater, IsLess, IsEqual, IncrementedBy, DecrementedBy];

export const triggerConditionsLocalizationKeys = {
  [IsGreater]: "meters::triggerConditions.isGreater",
  [IsLess]: "meters::triggerConditions.isLess",
  [IsEqual]: "meters::triggerConditions.isEqual",
  [IncrementedBy]: "meters::triggerConditions.incrementedBy",
  [DecrementedBy]: "meters::triggerConditions.decrementedBy",
} as const;

/** An incremental trigger fires every so many units. The others compare each reading with their amount. */
export const isIncrementalMeterTriggerCondition = (condition?: ITriggerCondition | null): boolean =>
  condition === IncrementedBy || condition === DecrementedBy;
