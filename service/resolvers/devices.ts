import type {
  IMutationStartWorkstationModeArgs,
  IMutationStopWorkstationModeArgs,
  IMutationUpsertPushTokenArgs,
} from "#/data/schema.generated";
import { everybody, mutation, refuse } from "../graphql/mutation";
import { fields, type Resolvers } from "../graphql/resolvers";

export const deviceResolvers: Resolvers = {
  Mutation: fields<unknown>({
    upsertPushToken: mutation(everybody, ({ input }: IMutationUpsertPushTokenArgs, { session, user }) => {
      if (input.deviceId) session.deviceId = input.deviceId;
      if (input.enabled != null) session.pushEnabled = input.enabled;
      if (input.notificationsPausedUntil !== undefined) session.pausedUntil = input.notificationsPausedUntil;
      return { user };
    }),
    startWorkstationMode: mutation(
      ({ workstationMode }) => workstationMode.toggle,
      ({ input }: IMutationStartWorkstationModeArgs, { world, organizationId }) => {
        if (organizationId === null) refuse("Please join an organization first.");
        return {
          orgToken: world.sessions.openWorkstation({ organizationId, deviceId: input.deviceId ?? null }),
        };
      },
    ),
    stopWorkstationMode: mutation(
      ({ workstationMode }) => workstationMode.toggle,
      ({ input }: IMutationStopWorkstationModeArgs, { world }) => {
        world.sessions.closeWorkstation(input.orgToken ?? "");
      },
    ),
  }),
};
