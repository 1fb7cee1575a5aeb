export interface PhoneContact {
  id: string;
  img: string | null;
  firstName: string;
  /** With the middle name. */
  lastName: string;
  /** The first of `phoneNumbers`. */
  phoneNumber: string | null;
  phoneNumbers: { label?: string; number: string }[];
  /** The first address. */
  email: string | null;
}

/** "pristine": the system may still ask. "denied": refused for good. */
export type ContactsPermissionStatus = "granted" | "pristine" | "denied";
