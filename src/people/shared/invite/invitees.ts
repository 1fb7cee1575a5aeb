import { defaultError } from "#/data/errors/logErrorAndGetMessage";
import type { ICreateUserError, ICreateUserInput } from "#/data/schema.generated";
import type { InviteFormUser } from "#/data/store/inviteForm";

/** Each person's `clientId` is their index in the list: the service's errors refer to it. */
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

/** The people whom the service has refused, each with the reason. `sent` must have the order in which it was sent. */
export const getRefusedInvitees = (
  sent: readonly InviteFormUser[],
  errors: readonly ICreateUserError[],
): InviteFormUser[] =>
  sent.flatMap((person, index) => {
    const refusal = errors.find(({ user }) => user?.clientId === String(index));
    return refusal ? { ...person, errorText: refusal.error || defaultError.error } : [];
  });
