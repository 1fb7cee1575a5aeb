import type { KeyboardTypeOptions } from "react-native";
import { isAndroid } from "#/platform/device/device";

/** The keyboard that an input asks for, by what is typed into it. */
export const ZLKeyboardTypes = {
  PositiveIntegers: "number-pad",
  AllIntegers: isAndroid ? "number-pad" : "numbers-and-punctuation",
  AllNumbers: isAndroid ? "numeric" : "numbers-and-punctuation",
  PositiveNumbers: "decimal-pad",
  PhoneNumber: "phone-pad",
  EmailAddress: "email-address",
} as const satisfies Record<string, KeyboardTypeOptions>;
