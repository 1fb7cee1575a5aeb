/** For inputs that wrap but take no line breaks. Browsers know only the older of the two names. */
export const endsWithReturn = {
  returnKeyType: "done",
  submitBehavior: "blurAndSubmit",
  blurOnSubmit: true,
  // Without a listener a browser puts the line break in first.
  onSubmitEditing: () => {},
} as const;
