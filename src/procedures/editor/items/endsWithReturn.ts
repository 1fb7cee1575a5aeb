/** For inputs that wrap but take no line breaks. Browsers know only the older of the two names. */
export const endsWithReturn = {
  returnKeyType: "done",
  submitBehavior: "blurAndSubmit",
  blurOnSubmit: true,
} as const;
