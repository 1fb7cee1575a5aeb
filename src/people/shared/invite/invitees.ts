import { defaultError } from "#/data/errors/logErrorAndGetMessage";
import type { ICreateUserError, ICreateUserInput } from "#/data/schema.generated";
import type { InviteFormUser } from "#/data/store/inviteForm";

/** A person's place in the list is the `clientId` by which an error names them. */
export const toUserInputs = (users: readonly InviteFormUser[]): ICreateUserInput[] =>
  users.map(({ firstName, lastName, phoneNumber, email, role }, index) => ({
    clientId: String(index),
    firstName,
    lastName,
    img: null,
    phoneNumber,
    email,
    role,
  }));

/** Those of the list, as it was sent, whom the service refused: each with the reason. */
export const getRefusedInvitees = (
  sent: readonly InviteFormUser[],
  errors: readonly ICreateUserError[],
): InviteFormUser[] =>
  sent.flatMap((person, index) => {
    const refusal = errors.find(({ user }) => user?.clientId === String(index));
    return refusal ? { ...person, errorText: refusal.error || defaultError.error } : [];
  });
