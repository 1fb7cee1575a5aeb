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

/** Unsaved forms of one kind, by their id. `slice` is its name in the store, `area` that of its actions. */
export function createFormSlice<Draft extends object>(slice: string, area: string) {
  const update = createAction<{ id: FormId; form: FormUpdate<Draft> }>(`${area}/Update`);

  const reducer = makeReducer<Drafts<Draft>>(
    {},
    on(update, (drafts, { id, form }) => {
      const next = typeof form === "function" ? form(drafts[id] ?? {}) : form;
      return insertOrDelete(drafts, id, next);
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
