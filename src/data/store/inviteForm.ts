import { createAction } from "@reduxjs/toolkit";
import { useSelector } from "react-redux";
import { makeReducer, on } from "#/data/store/makeReducer";
import { upsert } from "#/data/store/upsert";

/** Somebody to be invited. */
export interface InvitedUser {
  id: string | number;
  [field: string]: unknown;
}

interface InviteForm {
  users: InvitedUser[];
}

const initialState: InviteForm = { users: [] };

export const upsertUserInInviteForm = createAction<InvitedUser>("InviteForm/Upsert");
export const removeUserInInviteForm = createAction<InvitedUser["id"]>("InviteForm/Remove");
export const resetInviteForm = createAction("InviteForm/Reset");

export const inviteForm = makeReducer(
  initialState,
  on(upsertUserInInviteForm, ({ users }, user) => ({ users: upsert(users, user, "id") })),
  on(removeUserInInviteForm, ({ users }, id) => ({ users: users.filter((user) => user.id !== id) })),
  on(resetInviteForm, () => initialState),
);

export const useInviteForm = () => useSelector((state: { inviteForm: InviteForm }) => state.inviteForm);
