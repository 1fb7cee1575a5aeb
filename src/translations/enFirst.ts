import { auth } from "#/translations/en/auth";
import { common } from "#/translations/en/common";
import { signIn } from "#/translations/en/signIn";

/** What people read before they have signed in: it comes with the program. */
export const enFirst = {
  auth,
  common,
  signIn,
};
