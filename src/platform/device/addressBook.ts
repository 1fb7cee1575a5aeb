import { Contact, ContactField, ContactsSortOrder } from "expo-contacts";
import { PermissionsAndroid, type Rationale } from "react-native";
import { visitPicker } from "#/platform/device/pickerVisits";
import type { ContactsPermissionStatus, PhoneContact } from "#/platform/device/PhoneContact";

// The library's own request would ask for the right to write as well.
const { READ_CONTACTS } = PermissionsAndroid.PERMISSIONS;

export const getPermissionStatus = async (): Promise<ContactsPermissionStatus> =>
  (await PermissionsAndroid.check(READ_CONTACTS)) ? "granted" : "pristine";

export async function askPermission(rationale: Rationale): Promise<ContactsPermissionStatus> {
  const answer = await visitPicker(() => PermissionsAndroid.request(READ_CONTACTS, rationale));
  if (answer === "granted") return "granted";
  return answer === "denied" ? "pristine" : "denied";
}

/** Android lists a number once for each account that knows it, with or without its country. */
const isSameNumber = (one: string, other: string) => {
  const [end, otherEnd] = [one, other].map((number) => number.replace(/\D/g, "").slice(-9));
  return end === otherEnd;
};

export async function getAll(): Promise<PhoneContact[]> {
  const { GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, THUMBNAIL, PHONES, EMAILS } = ContactField;
  const records = await Contact.getAllDetails(
    [GIVEN_NAME, MIDDLE_NAME, FAMILY_NAME, THUMBNAIL, PHONES, EMAILS],
    { sortOrder: ContactsSortOrder.GivenName },
  );
  return records.map(({ id, givenName, middleName, familyName, thumbnail, phones, emails }) => {
    const phoneNumbers = phones
      .flatMap(({ label, number }) => (number ? { label, number } : []))
      .filter(
        ({ number }, index, all) => all.findIndex((other) => isSameNumber(other.number, number)) === index,
      );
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
