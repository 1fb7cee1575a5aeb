import { useApolloClient } from "@apollo/client/react";
import { defaultError } from "#/data/errors/logErrorAndGetMessage";
import { type MutationRun, runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useZLMutation } from "#/data/graphql/useZLMutation";
import type { ICreateUserError, ICreateUsersInput } from "#/data/schema.generated";
import { getHomeCountryCode, tryCompletePhoneNumber } from "#/i18n/phoneNumbers";
import type { InviteOptions } from "#/layouts/props/people";
import { CreateUsersDocument } from "#/people/shared/invite/CreateUsers.generated";
import { useAuthUserRole } from "#/session/AuthUserContext";

export interface Invitations {
  users: { id: number }[];
  /** One for each person whom the service has refused. */
  errors: ICreateUserError[];
}

/** A success means only that the service has answered for each person: it may have refused some, or all (`errors`). */
export function useSendInvites({ getQueriesToRefetch }: InviteOptions = {}) {
  const [createUsers] = useZLMutation(CreateUsersDocument);
  const apollo = useApolloClient();
  const ownNumber = useAuthUserRole().user?.phoneNumber;

  return async (input: ICreateUsersInput): Promise<MutationRun<Invitations>> => {
    const home = getHomeCountryCode(ownNumber);
    // Without its country, the service may take a number for one in another. What isn't valid is sent as it was typed.
    const invited = input.users?.map(({ phoneNumber, ...user }) => ({
      ...user,
      phoneNumber: phoneNumber && (tryCompletePhoneNumber(phoneNumber, home) ?? phoneNumber),
    }));
    const variables = { input: { ...input, users: invited } };
    const run = await runSingleMutation(createUsers({ variables }), { onError: null });
    if (!run.success) return { ...run, refusal: undefined };
    const users = run.data.users ?? [];
    const errors = run.data.errors ?? [];
    if (input.users?.length && users.length + errors.length === 0)
      return { success: false, errorMessage: defaultError.error, errors: [] };
    if (users.length > 0 && getQueriesToRefetch)
      await apollo.refetchQueries({ include: getQueriesToRefetch() }).catch(() => {
        // The people are invited anyway.
      });
    return { success: true, data: { users, errors } };
  };
}
