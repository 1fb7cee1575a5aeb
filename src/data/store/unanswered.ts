import { createAction } from "@reduxjs/toolkit";
import { without } from "#/data/store/insertOrDelete";
import { makeReducer, on } from "#/data/store/makeReducer";

/** Where the person changes something, and what they know the screen by. */
export interface Whereabouts {
  name?: string;
  organizationId: number | null;
}

interface Unanswered extends Whereabouts {
  /** The app has ended since, or the person was signed out. */
  isCutOff?: true;
}

type State = Record<string, Unanswered>;

export const noteUnanswered = createAction<{ id: string; place: Whereabouts }>("Unanswered/Note");
export const forgetUnanswered = createAction<string[]>("Unanswered/Forget");

/** Where changes are being saved. It outlives the requests. */
export const unanswered = makeReducer<State>(
  {},
  on(noteUnanswered, (places, { id, place }) => ({ ...places, [id]: place })),
  on(forgetUnanswered, (places, ids) => ids.reduce<State>(without, places)),
);

export const markCutOff = (places: State): State =>
  Object.fromEntries(Object.entries(places).map(([id, place]) => [id, { ...place, isCutOff: true }]));
