import { createFormSlice } from "#/data/store/createFormSlice";

/** What the form of a meter holds until it is sent. */
export type MeterForm = Record<string, unknown>;

const slice = createFormSlice<MeterForm>("meterForm", "MeterForm");

export const meterForm = slice.reducer;
export const updateMeterForm = slice.update;
export const useMeterForm = slice.useForm;
