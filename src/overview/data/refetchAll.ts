/** Doesn't wait: each query shows by itself that it is loading, or has failed. */
export function refetchAll(...queries: { refetch: () => Promise<unknown> }[]): void {
  for (const { refetch } of queries) refetch().catch(() => {});
}
