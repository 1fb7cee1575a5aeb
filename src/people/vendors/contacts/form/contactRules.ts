import { tryCompletePhoneNumber } from "#/i18n/phoneNumbers";

const CONTACT_FIELDS = ["name", "role", "email", "phoneNumber", "extension", "color"] as const;

export type VendorContactFormValues = Record<(typeof CONTACT_FIELDS)[number], string>;

/** For each field, the key of its error text. */
export type ContactErrors = Partial<
  Record<keyof VendorContactFormValues, "name" | "extension" | "email" | "none">
>;

const RUN = "[a-z0-9!#$%&'*+/=?^_{|}~`-]+";
const LABEL = "[a-z0-9](?:[a-z0-9-]*[a-z0-9])?";
const EMAIL = new RegExp(`^${RUN}(?:\\.${RUN})*@(?:${LABEL}\\.)+${LABEL}$`, "i");

export const isValidEmail = (text: string): boolean => EMAIL.test(text);

/** Reports only the first error. The name and the address of a stored contact are checked only if they were changed. */
export function checkContact(
  form: VendorContactFormValues,
  stored?: VendorContactFormValues,
): ContactErrors | null {
  const email = form.email.trim();
  const hasPhone = form.phoneNumber.trim() !== "";
  if (form.name !== stored?.name && !form.name.trim()) return { name: "name" };
  if (form.extension.trim() && !hasPhone) return { extension: "extension" };
  if (form.email !== stored?.email && email && !isValidEmail(email)) return { email: "email" };
  return email || hasPhone ? null : { email: "none", phoneNumber: "none" };
}

/** The fields to send: all of a new contact, and only the changed ones of a stored one. */
export function getContactChanges(
  form: VendorContactFormValues,
  country: string,
  stored?: Partial<VendorContactFormValues>,
): Partial<VendorContactFormValues> {
  const phoneNumber = form.phoneNumber.trim();
  const clean = {
    ...form,
    email: form.email.trim(),
    // What isn't valid is sent as it was typed: the service asks about it, and a person who insists means just that.
    phoneNumber: tryCompletePhoneNumber(phoneNumber, country) ?? phoneNumber,
  };
  return Object.fromEntries(
    CONTACT_FIELDS.filter((field) => form[field] !== stored?.[field]).map((field) => [field, clean[field]]),
  );
}

/** For analytics, which must not learn who the contact is. */
export const describeContact = (changes: Partial<VendorContactFormValues>) => ({
  filledFields: CONTACT_FIELDS.filter((field) => changes[field]),
});
