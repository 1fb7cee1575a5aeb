import { type Cache, InMemoryCache } from "@apollo/client";

/**
 * After every change the client reads each affected query twice, with and without optimistic results, and compares the
 * two row by row. While there are no such results, one reading serves for both: in a long list that is half the work.
 */
export class ReadOnceCache extends InMemoryCache {
  /** The mutations whose optimistic results the cache holds. */
  private readonly layers = new Set<string>();

  // The cast keeps an overload whose types the client doesn't export; options and result pass through for it too.
  override diff = ((options: Cache.DiffOptions) =>
    super.diff({
      ...options,
      optimistic: options.optimistic || this.layers.size === 0,
    })) as InMemoryCache["diff"];

  override batch<Result>(options: Cache.BatchOptions<InMemoryCache, Result>): Result {
    if (typeof options.optimistic === "string") this.layers.add(options.optimistic);
    const result = super.batch(options);
    if (options.removeOptimistic) this.layers.delete(options.removeOptimistic);
    return result;
  }

  override removeOptimistic(id: string): void {
    super.removeOptimistic(id);
    this.layers.delete(id);
  }
}
