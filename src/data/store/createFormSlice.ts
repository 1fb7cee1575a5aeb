import { createAction } from "@reduxjs/toolkit";
import { useDispatch, useSelector } from "react-redux";
import { useCurrentOrganizationId } from "#/data/graphql/currentOrganization";
import { insertOrDelete } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";

/** The form that creates an entity. The form that changes one has the entity's id. */
export const NEW_FORM_ID = "new";

export type FormId = string | number;

/** The fields that change, a function of the old draft that gives them, or null to drop the draft. */
export type FormUpdate<Draft> = Partial<Draft> | null | ((old: Partial<Draft>) => Partial<Draft> | null);

type Drafts<Draft> = Record<string, Partial<Draft>>;

/** Some forms mark a draft that holds nothing but defaults. One that is stored has been changed, and loses the mark. */
const withoutDefaultMark = <Draft extends object>(draft: Draft | null): Draft | null =>
  draft && "isDefault" in draft && draft.isDefault ? { ...draft, isDefault: undefined } : draft;

/** Unsaved forms of one kind, by their id. `slice` is its name in the store, `area` that of its actions. */
export function createFormSlice<Draft extends object>(slice: string, area: string) {
  const update = createAction<{ id: FormId; form: FormUpdate<Draft> }>(`${area}/Update`);

  const reducer = makeReducer<Drafts<Draft>>(
    {},
    on(update, (drafts, { id, form }) => {
      const next = typeof form === "function" ? form(drafts[id] ?? {}) : form;
      return insertOrDelete(drafts, id, withoutDefaultMark(next));
    }),
  );

  /**
   * The stored draft, if there is one, and how to change it. Each organization has its own draft of a new entity: what
   * was picked for it exists only there.
   */
  function useForm(formId: FormId) {
    const dispatch = useDispatch();
    const organizationId = useCurrentOrganizationId();
    const id = String(formId).startsWith(NEW_FORM_ID) ? `${formId}-in-${organizationId}` : formId;
    const form = useSelector((state: Record<string, Drafts<Draft>>) => state[slice]?.[id]);
    return { form, onChangeForm: (form: FormUpdate<Draft>) => void dispatch(update({ id, form })) };
  }

  return { reducer, update, useForm };
}
