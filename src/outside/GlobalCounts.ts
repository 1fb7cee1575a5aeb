import { Analytics } from "#/outside/Analytics";
import { DeepLinkService } from "#/outside/DeepLinkService";
import { safely } from "#/outside/safely";

interface Counts {
  organizationsCreated: number;
  workOrdersCreated: number;
}

interface Store {
  read: () => Promise<Counts>;
  write: (counts: Counts) => Promise<void>;
}

let store: Store | undefined;

/** Each hook runs once: when the count of its kind reaches this number. */
const hooks: Record<keyof Counts, { count: number; hook: (counts: Counts) => unknown }[]> = {
  organizationsCreated: [],
  workOrdersCreated: [
    {
      count: 5,
      // Only whoever has created an organization is a new customer.
      hook: async ({ organizationsCreated }) => {
        if (organizationsCreated === 0) return;
        await DeepLinkService.logCreate5thWorkOrderEvent();
        Analytics.trackEvent("Onboarding::workOrder.5thCreated");
      },
    },
  ],
};

/** Increases follow each other, so that none is lost. */
let lastIncrease: Promise<unknown> = Promise.resolve();

async function increase(name: keyof Counts): Promise<void> {
  if (!store) return;
  const counts = await store.read();
  counts[name] += 1;
  const due = hooks[name].filter(({ count }) => count === counts[name]);
  await Promise.all(due.map(({ hook }) => hook(counts)));
  await store.write(counts);
}

/** What has been created on this device, whoever was signed in. */
export const GlobalCounts = {
  /** Start-up hands in where the counts are kept. */
  connect(newStore: Store): void {
    store = newStore;
  },

  increase(name: keyof Counts): Promise<unknown> {
    lastIncrease = lastIncrease.then(() => safely("GlobalCounts::increase", () => increase(name)));
    return lastIncrease;
  },
};
