import { equal } from "@wry/equality";
import { Overtaken } from "#/data/errors/errorKinds";
import { sendInTurn } from "#/data/graphql/late/sendInTurn";
import type { FormUpdate, Held } from "#/data/store/createFormSlice";
import { i18n } from "#/i18n/i18n";
import { findOvertaken } from "#/ui/entities/findOvertaken";
import { getCustomValues, mergeAfterAttempts } from "#/ui/entities/mergeChanges";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";

interface EditDraft<Values> {
  formKey: string;
  form: Held<Values>;
  onChangeForm: (update: FormUpdate<Values>) => void;
}

export interface MergedQuery<Data> {
  data?: Data;
  refetch?: () => Promise<{ data?: Data; error?: Error }>;
}

/** Each custom field counts by itself: until the person touches it, it shows what others make of it. */
function noteCustomValues(changes: object, base: object = {}, stored: object = {}): object {
  const touched = Object.keys(getCustomValues(changes));
  const shown = { ...getCustomValues(stored), ...getCustomValues(base) };
  const customFieldValues = Object.fromEntries(touched.map((id) => [id, shown[id] ?? ""]));
  return touched.length > 0 ? { customFieldValues } : {};
}

/**
 * Gives an edit's draft, and the function through which it is sent: without what the person has changed back, and with
 * lists, which the service takes only as a whole, as the person's changes make them of those that it has by then. What
 * others have changed meanwhile stays. What they have written in the same field is shown first (`findOvertaken`): only
 * the next press goes over it. `send` also gets the data as it is by then.
 *
 * `join` words fields that make sense only together, such as a number and its unit, as one text. Half of a colleague's
 * change with half of the person's would be what nobody has chosen: their form changes and sends such fields together.
 */
export function useMergedDraft<Values extends object, Data>(
  { formKey, form: draft, onChangeForm }: EditDraft<Values>,
  { data, refetch }: MergedQuery<Data>,
  toForm: (data: Data) => Values | null | undefined,
  join: (values: Values) => Record<string, string> = () => ({}),
) {
  const { base = {}, attempt = [] } = draft;
  // Nothing else makes notes in an edit's draft.
  const attempts = attempt as Partial<Values>[];
  const withTexts = (values: Values) => ({ ...values, ...join(values) });
  function getValues(from?: Data) {
    const values = from && toForm(from);
    return values && withTexts(values);
  }
  const stored = getValues(data);
  const joined = Object.entries(stored ? join({ ...stored, ...draft }) : {});
  const form = { ...draft, ...Object.fromEntries(joined.filter(([field]) => field in base)) };

  /** Notes what was shown when it was given out: a picker keeps it while others go on changing the same fields. */
  const change = (update: FormUpdate<Values>) =>
    onChangeForm((old) => {
      const changes = typeof update === "function" ? update(old) : update;
      if (!changes || !stored) return changes;
      const seen = { ...old.base, ...changes.base, ...noteCustomValues(changes, old.base, stored) };
      const shown = withTexts({ ...stored, ...seen });
      const now = withTexts({ ...shown, ...old, ...changes });
      const begun = Object.entries(shown).filter(
        ([field, value]) => field in changes || Reflect.get(now, field) !== value,
      );
      return begun.length > 0 ? { ...changes, base: { ...Object.fromEntries(begun), ...seen } } : changes;
    });

  useWillUnmount(() => {
    const { base: _base, attempt: _attempt, ...fields } = draft;
    const isStored = ([field, value]: [string, unknown]) =>
      equal(typeof value === "string" ? value.trim() : value, Reflect.get(Object(stored), field));
    // What has arrived without an answer isn't unfinished.
    if (Object.entries(fields).every(isStored)) onChangeForm(null);
  });

  const sendMerged = <Answer>(
    send: (merged: Partial<Values>, fresh?: Data) => Promise<Answer>,
  ): Promise<Answer | { error: Overtaken }> =>
    sendInTurn(formKey, async ({ after }) => {
      // Whoever has left the form while it was saved may correct that in the next one.
      await after;
      const { data: fresh, error } = (await refetch?.()) ?? {};
      const latest = getValues(fresh) ?? {};
      const fields = { ...form, base: undefined, attempt: undefined };
      const lists = Object.entries(fields).filter(([, value]) => Array.isArray(value));
      // A list is sent whole: it would replace the stored one that the service has failed to read.
      if (error && (!fresh || lists.some(([field]) => !Reflect.get(latest, field)))) throw error;
      // Also where a colleague's change is shown first: what the person puts back after that is to be sent.
      onChangeForm((old) => ({ ...old, attempt: [...attempts, fields] }));
      const overtaken = findOvertaken(formKey, base, [...attempts, form], { ...stored, ...latest });
      if (overtaken) {
        onChangeForm((old) => ({ ...old, base: { ...old.base, ...overtaken.base } }));
        return { error: overtaken.error };
      }
      const merged = mergeAfterAttempts<Values>(base, attempts, fields, lists.length > 0 ? latest : {});
      // Each has taken out what the other had left there, and the form still shows the person's.
      const emptied = lists.filter(
        ([field, value]) =>
          !equal(value, []) &&
          !equal(value, Reflect.get(base, field)) &&
          equal(Reflect.get(merged, field), []),
      );
      if (emptied.length > 0) {
        const seen = Object.fromEntries(emptied.map(([field]) => [field, Reflect.get(latest, field)]));
        onChangeForm((old) => ({ ...old, base: { ...old.base, ...seen } }));
        return { error: new Overtaken(i18n.t("notSavedYet"), i18n.t("overtaken")) };
      }
      return send(merged, fresh);
    });

  return { form: draft, onChangeForm: change, sendMerged };
}
