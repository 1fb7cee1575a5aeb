import { Contact, ContactField } from "expo-contacts";
import { PermissionsAndroid, type Rationale } from "react-native";
import type { ContactsPermissionStatus, PhoneContact } from "#/platform/device/PhoneContact";

// The library's own request would ask for the right to write as well.
const { READ_CONTACTS } = PermissionsAndroid.PERMISSIONS;

export const getPermissionStatus = async (): Promise<ContactsPermissionStatus> =>
  (await PermissionsAndroid.check(READ_CONTACTS)) ? "granted" : "pristine";

export async function askPermission(rationale: Rationale): Promise<ContactsPermissionStatus> {
  const answer = await PermissionsAndroid.request(READ_CONTACTS, rationale);
  if (answer === "granted") return "granted";
  return answer === "denied" ? "pristine" : "denied";
}

export async function getAll(): Promise<PhoneContact[]> {
  const { GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, THUMBNAIL, PHONES, EMAILS } = ContactField;
  const records = await Contact.getAllDetails([
    GIVEN_NAME,
    MIDDLE_NAME,
    FAMILY_NAME,
    THUMBNAIL,
    PHONES,
    EMAILS,
  ]);
  return records.map(({ id, givenName, middleName, familyName, thumbnail, phones, emails }) => {
    const phoneNumbers = phones.flatMap(({ label, number }) => (number ? { label, number } : []));
    return {
      id: `contact:${id}`,
      img: thumbnail,
      firstName: givenName ?? "",
      lastName: `${middleName ?? ""} ${familyName ?? ""}`.trim(),
      phoneNumber: phoneNumbers[0]?.number ?? null,
      phoneNumbers,
      email: emails[0]?.address ?? null,
    };
  });
}
