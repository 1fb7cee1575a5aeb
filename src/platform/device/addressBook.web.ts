import type { ContactsPermissionStatus, PhoneContact } from "#/platform/device/PhoneContact";

/** A browser has no address book: that counts as a refusal. */
export const getPermissionStatus = async (): Promise<ContactsPermissionStatus> => "denied";

export const askPermission = getPermissionStatus;

export const getAll = async (): Promise<PhoneContact[]> => [];
