import { useDispatch } from "react-redux";
import type { ICreateUserError } from "#/data/schema.generated";
import {
  type InviteFormUser,
  removeUserInInviteForm,
  resetInviteForm,
  upsertUserInInviteForm,
  useInviteForm,
} from "#/data/store/inviteForm";
import { getRefusedInvitees } from "#/people/shared/invite/invitees";

/** The people chosen for an invitation, and the functions that change this list. */
export function useInvitees() {
  const { users } = useInviteForm();
  const dispatch = useDispatch();
  const onUpsertUser = (person: InviteFormUser) => void dispatch(upsertUserInInviteForm(person));
  const onRemoveUser = (id: string) => void dispatch(removeUserInInviteForm(id));

  return {
    users,
    onUpsertUser,
    onRemoveUser,
    onResetForm: () => void dispatch(resetInviteForm()),
    /** After sending: removes the invited people and gives the refused ones their error. People chosen since stay. */
    keepRefused(sent: readonly InviteFormUser[], errors: readonly ICreateUserError[]) {
      for (const { id } of sent) onRemoveUser(id);
      for (const person of getRefusedInvitees(sent, errors)) onUpsertUser(person);
    },
  };
}
