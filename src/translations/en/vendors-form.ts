/**
 * Words the vendor form; `phoneError` needs both a `count` to choose "number is" or "numbers are"
 * and the ready-made `phoneNumbers` text to print.
 */
export const vendorsForm = {
  nameError: "You need to provide a name for your {{vendor}}.",
  namePlaceholder: "Enter {{vendor}} Name",
  phoneError: "The following phone number is invalid: {{phoneNumbers}}\nWould you like to continue?",
  phoneError_plural: "The following phone numbers are invalid: {{phoneNumbers}}\nWould you like to continue?",
  vendorColor: "{{vendor}} Color",
} as const;
