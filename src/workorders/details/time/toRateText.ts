import { deviceSeparators } from "#/i18n/numbers";

/** As it would be typed on this device: where dots group digits, "1.125" is read as a thousand and more. */
export const toRateText = (rate: number): string => String(rate).replace(".", deviceSeparators.decimal);
