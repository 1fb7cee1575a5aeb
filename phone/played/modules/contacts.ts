import { SharedObject } from "../expoClasses";
import type { Player } from "../Player";
import { READ_CONTACTS } from "./permissions";

const BLANK = { middleName: null, familyName: null, thumbnail: null, phones: [], emails: [] };

/** The address book, which can only be read. */
export const contacts: Player = ({ device }) => ({
  expoModules: {
    // Enough for the library to load.
    ExpoContacts: {},
    ExpoContactsNext: {
      Contact: class extends SharedObject {
        static async getAllDetails() {
          if (!device.grantedPermissions.has(READ_CONTACTS)) throw new Error("java.lang.SecurityException");
          return device.contacts.map((contact, index) => ({ ...BLANK, ...contact, id: String(index + 1) }));
        }
      },
    },
  },
});
