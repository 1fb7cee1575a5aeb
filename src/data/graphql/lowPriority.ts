/**
 * The `context` of a large query that nothing in sight waits for. Such queries travel in a request of their own: a
 * batch is answered when its slowest query is, and drawn when all of it is in the cache.
 */
export const lowPriority = { fetchOptions: { priority: "low" } } as const;
