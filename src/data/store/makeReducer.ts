import type { PayloadActionCreator, Reducer, UnknownAction } from "@reduxjs/toolkit";

type Case<State> = (state: State, action: UnknownAction) => State;

/** What an action makes of the slice. */
export const on =
  <State, Payload>(
    creator: PayloadActionCreator<Payload>,
    reduce: (state: State, payload: Payload) => State,
  ): Case<State> =>
  (state, action) =>
    creator.match(action) ? reduce(state, action.payload) : state;

/**
 * The reducer of one slice. Written without the toolkit's drafts: forms keep what they are given, and a draft is dead
 * once the reducer has run.
 */
export const makeReducer =
  <State>(initialState: State, ...cases: Case<State>[]): Reducer<State> =>
  (state = initialState, action) =>
    cases.reduce((next, run) => run(next, action), state);

/** For slices whose updates name the fields that change. */
export const merge = <State extends object>(state: State, changes: Partial<State>): State => ({
  ...state,
  ...changes,
});
