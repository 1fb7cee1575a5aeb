import { createAction, type PayloadActionCreator, type Reducer } from "@reduxjs/toolkit";
import { equal } from "@wry/equality";
import { useDispatch, useSelector } from "react-redux";
import type { NamedEntity } from "#/data/pickedEntities";
import { insertOrDelete } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";

/** The form that creates an entity. The form that changes one has the entity's id. */
export const NEW_FORM_ID = "new";

export type FormId = string | number;

/** Each organization has its own drafts of new entities: what was picked for them exists only there. */
export const inOrganization = (formId: FormId, organizationId: number | null): string =>
  `${formId}-in-${organizationId}`;

export type Held<Draft> = Partial<Draft> & {
  /** What the person saw in each field before they changed it: `useMergedDraft` needs it. */
  base?: Partial<Draft>;
  /** What `createOnce` has sent, until an answer comes, or all that `useMergedDraft` has tried to send. */
  attempt?: unknown;
};

/** What it was to create may be there already, though no answer came. An edit has a base. */
export const isInDoubt = ({ base, attempt }: Held<object>): boolean => !!attempt && !base;

/** The fields that change, a function of the old draft that gives them, or null to drop the draft. */
export type FormUpdate<Draft> = Held<Draft> | null | ((old: Held<Draft>) => Held<Draft> | null);

export type Drafts<Draft> = Record<string, Held<Draft>>;

export interface FormSlice<Draft extends object> {
  name: string;
  reducer: Reducer<Drafts<Draft>>;
  update: PayloadActionCreator<{ id: FormId; form: FormUpdate<Draft> }>;
  /** The stored draft, if there is one, and how to change it. */
  useForm: (id: FormId) => {
    form: Held<Draft> | undefined;
    onChangeForm: (update: FormUpdate<Draft>) => void;
  };
}

/** A number field makes a 0 of nothing. */
const isBlank = (value: unknown) => !value || value === "0" || equal(value, []);

/** Whoever has changed everything back, or emptied it, has nothing to finish, unless an earlier try may have arrived. */
export const isUnfinished = ({ base = {}, attempt, ...fields }: Held<object>): boolean =>
  !!attempt ||
  Object.entries(fields).some(([field, value]) =>
    field in base ? !equal(value, Reflect.get(base, field)) : !isBlank(value),
  );

/** A procedure, which is edited within a form, has a title instead. */
const isPicked = (value: unknown): value is NamedEntity =>
  typeof value === "object" && value !== null && "id" in value && "name" in value;

/** What is picked again comes in another shape. It counts as it was seen before: as no change. */
function withSeen<Draft extends object>(changes: Held<Draft>, base: object = {}): Held<Draft> {
  const isBack = ([field, seen]: [string, unknown]) => {
    const value: unknown = Reflect.get(changes, field);
    return isPicked(value) && isPicked(seen) && value.id === seen.id;
  };
  return { ...changes, ...Object.fromEntries(Object.entries(base).filter(isBack)) };
}

const formSlices: string[] = [];

/** What an open form's draft began with, or what was saved of it. Anything else would be lost with the draft. */
export const settledDrafts = new Map<string, object | undefined>();

const isSettled = (name: string, [id, draft]: [string, object]): boolean =>
  equal(draft, settledDrafts.get(`${name}/${id}`));

/** The drafts of open forms, and those that are being saved: how many requests of each have no answer yet. */
export const takenDrafts = new Map<string, number>();

/** The same for all forms of one thing: what they send goes in turn. */
export const getFormKey = ({ name }: { name: string }, formId: FormId): string => `${name}/${formId}`;

/** Given an entity's id, only its forms count: their ids begin with it. */
export const hasUnsavedDraft = (
  state: object,
  names = formSlices,
  entityId?: number,
  { beingSaved = new Map() }: { beingSaved?: ReadonlyMap<string, number> } = {},
): boolean =>
  names.some((name) =>
    Object.entries<object>(Reflect.get(state, name)).some(
      (entry) =>
        (!entityId || `${entry[0]}-`.startsWith(`${entityId}-`)) &&
        !beingSaved.get(`${name}/${entry[0]}`) &&
        isUnfinished(entry[1]) &&
        !isSettled(name, entry),
    ),
  );

/**
 * The state as it outlives the app. A form that was saved in the background closes only once the person is back: if the
 * system has ended the app by then, the next form would offer its draft as unsaved.
 */
export function withoutSettledDrafts<State extends object>(state: State): State {
  const next = { ...state };
  for (const name of formSlices) {
    const drafts = Object.entries<object>(Reflect.get(state, name) ?? {});
    const kept = drafts.filter((entry) => !isSettled(name, entry));
    // A slice that stays the same isn't made into text again.
    if (kept.length < drafts.length) Object.assign(next, { [name]: Object.fromEntries(kept) });
  }
  return next;
}

/** Unsaved forms of one kind, by their id. `name` is the slice's in the store, `area` that of its actions. */
export function createFormSlice<Draft extends object>(name: string, area: string): FormSlice<Draft> {
  formSlices.push(name);
  const update = createAction<{ id: FormId; form: FormUpdate<Draft> }>(`${area}/Update`);

  const reducer = makeReducer<Drafts<Draft>>(
    {},
    on(update, (drafts, { id, form }) => {
      const next = typeof form === "function" ? form(drafts[id] ?? {}) : form;
      if (next && Object.keys(next).length === 0) return drafts;
      return insertOrDelete(drafts, id, next && withSeen(next, next.base ?? drafts[id]?.base));
    }),
  );

  function useForm(id: FormId) {
    const dispatch = useDispatch();
    const form = useSelector((state: Record<string, Drafts<Draft>>) => state[name]?.[id]);
    return { form, onChangeForm: (form: FormUpdate<Draft>) => void dispatch(update({ id, form })) };
  }

  return { name, reducer, update, useForm };
}
