import { useState } from "react";
import type { SendableDraft } from "#/data/graphql/late/createOnce";

/** For what is created without a draft: holds the note of `createOnce` as long as the screen is open. */
export function useSentNote(): SendableDraft {
  const [form, onChangeForm] = useState<SendableDraft["form"]>({});
  return { form, onChangeForm };
}
