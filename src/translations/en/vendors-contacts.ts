/**
 * Words the vendor contact screens and their validation. The `phone` error is a question that lets
 * the user go on with an invalid number, whereas `none` asks for at least one of phone and email,
 * and `extension` requires a phone number.
 */
export const vendorsContacts = {
  contactColor: "Contact Color",
  contactDetails: "Contact Details",
  contactInformation: "Contact Information",
  contactList: "Contact List",
  createVendorContactTitle: "Create {{vendor}} Contact",
  deleteContact: "Delete Contact",
  errors: {
    email: "Please enter a valid email.",
    extension: "A phone number is required for an extension.",
    name: "Please enter a name.",
    none: "Please enter either a phone number or email.",
    phone: "The phone number you entered is invalid. Would you like to continue anyway?",
    update: "Could not update contact",
  },
  extension: "Extension",
  newContact: "New Contact",
  roleArea: "Role / Area",
} as const;
