import type { AuthUser } from "#/outside/AuthUser";
import { DeepLinkService } from "#/outside/DeepLinkService";
import { GlobalCounts } from "#/outside/GlobalCounts";

interface Person {
  userId?: number | null;
}

const identify = async ({ userId }: Person) => {
  if (userId) await DeepLinkService.setUser(String(userId));
};

/** Tells the deep-link service which advertisements brought people who stayed. */
export const AdConversation = {
  setUser: (authUser?: AuthUser | null) => identify({ userId: authUser?.user.id }),

  async trackAdConversionOrganizationCreation(person: Person): Promise<void> {
    await identify(person);
    await DeepLinkService.logCreateOrganizationEvent();
    await GlobalCounts.increase("organizationsCreated");
  },

  async trackAdConversionWorkOrderCreation(person: Person): Promise<void> {
    await identify(person);
    await DeepLinkService.logCreateWorkOrderEvent();
    await GlobalCounts.increase("workOrdersCreated");
  },

  /** A step of signing up or in: "ENTERED_CREDENTIAL", "ENTERED_CODE", "CREATED_USER". */
  async trackAdConversionAuthAction(action: string, person: Person = {}): Promise<void> {
    await identify(person);
    await DeepLinkService.logAction(action, "ACTION");
  },
};
