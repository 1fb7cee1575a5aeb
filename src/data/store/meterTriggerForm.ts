import { createFormSlice } from "#/data/store/createFormSlice";

/** What the form of a meter's trigger holds until it is sent. */
export type MeterTriggerForm = Record<string, unknown>;

const slice = createFormSlice<MeterTriggerForm>("meterTriggerForm", "MeterTriggerForm");

export const meterTriggerForm = slice.reducer;
export const updateMeterTriggerForm = slice.update;
export const useMeterTriggerForm = slice.useForm;
