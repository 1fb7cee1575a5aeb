import { createFormSlice } from "#/data/store/createFormSlice";

/** What the form of a meter reading holds until it is sent. */
export type MeterReadingForm = Record<string, unknown>;

const slice = createFormSlice<MeterReadingForm>("meterReadingForm", "MeterReadingForm");

export const meterReadingForm = slice.reducer;
export const updateMeterReadingForm = slice.update;
export const useMeterReadingForm = slice.useForm;
