import { deviceSeparators } from "#/i18n/numbers";

/** An amount as people type it on this device: where dots group digits, "1.125" would be read as 1125. */
export const toAmountText = (amount: number): string => String(amount).replace(".", deviceSeparators.decimal);
