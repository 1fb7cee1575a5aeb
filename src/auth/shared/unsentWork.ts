interface UnsentWork {
  /** Whether the person has done something offline that the service doesn't know yet. */
  exists: () => Promise<boolean>;
  /** Puts it where a sign-out leaves it alone, for the next time that this person signs in here. */
  keepFor: (userId: number) => Promise<void>;
}

/** Whoever records work offline says at start-up how to spare it; until then there is none. */
export const unsentWork: UnsentWork = {
  exists: async () => false,
  keepFor: async () => {},
};

export function setUnsentWork(work: UnsentWork): void {
  Object.assign(unsentWork, work);
}
