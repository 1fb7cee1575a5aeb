import { firstActions } from "#/translations/en/firstActions";
import { signIn } from "#/translations/en/signIn";

/** What the first screen says: it comes with the program. Nothing else shows before `enLater` is there. */
export const enFirst = {
  common: { actions: firstActions },
  signIn,
};
