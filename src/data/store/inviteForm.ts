import { createAction } from "@reduxjs/toolkit";
import { useSelector } from "react-redux";
import type { IOrganizationRole } from "#/data/schema.generated";
import { makeReducer, on } from "#/data/store/makeReducer";
import { upsert } from "#/data/store/upsert";

/** Somebody to be invited. */
export interface InviteFormUser {
  /** "contact:" and the address book's id, or "input:" and the time at which the person was typed in. */
  id: string;
  firstName: string;
  lastName: string;
  phoneNumber: string;
  /** Empty for none. */
  email: string;
  img: string | null;
  role: IOrganizationRole;
  /** Why the service refused this person. */
  errorText?: string;
}

interface InviteForm {
  users: InviteFormUser[];
}

const initialState: InviteForm = { users: [] };

export const upsertUserInInviteForm = createAction<InviteFormUser>("InviteForm/Upsert");
export const removeUserInInviteForm = createAction<InviteFormUser["id"]>("InviteForm/Remove");
export const resetInviteForm = createAction("InviteForm/Reset");

export const inviteForm = makeReducer(
  initialState,
  on(upsertUserInInviteForm, ({ users }, user) => ({ users: upsert(users, user, "id") })),
  on(removeUserInInviteForm, ({ users }, id) => ({ users: users.filter((user) => user.id !== id) })),
  on(resetInviteForm, () => initialState),
);

export const useInviteForm = () => useSelector((state: { inviteForm: InviteForm }) => state.inviteForm);
