import { InMemoryCache, type StoreObject } from "@apollo/client";

/**
 * The client reads what screens show through a layer for optimistic results, even while there are none: in a long list
 * that is twice the work, and comparing it with the data below reads it once more. This one leaves out the empty layer.
 */
export class ReadOnceCache extends InMemoryCache {
  constructor(...config: ConstructorParameters<typeof InMemoryCache>) {
    super(...config);
    this.#dropEmptyLayer();
  }

  /**
   * The client gives the layer a copy of all that a record holds. Here it keeps only what differs: the rest would hide what
   * is added to the record until the service has answered, such as time that is logged right after a change of status.
   */
  override recordOptimisticTransaction(change: (cache: this) => void, layerId: string): void {
    super.recordOptimisticTransaction(() => {
      change(this);
      const layer = this["data"];
      const records: Record<string, StoreObject | undefined> = layer["data"];
      for (const [id, record = {}] of Object.entries(records)) {
        delete records[id];
        const differing = Object.entries(record).filter(([field, value]) => value !== layer.get(id, field));
        records[id] = Object.fromEntries(differing);
      }
    }, layerId);
  }

  #dropEmptyLayer(): void {
    if (this["optimisticData"] !== this["data"].stump) return;
    // When a screen closes, the client only forgets what it has read for it through the present layer.
    for (const watch of this["watches"]) this["maybeBroadcastWatch"].forget(watch);
    this["optimisticData"] = this["data"];
  }

  protected override broadcastWatches(...options: Parameters<InMemoryCache["broadcastWatches"]>): void {
    super.broadcastWatches(...options);
    // Not before: through the layer, screens hear that an optimistic result is gone.
    this.#dropEmptyLayer();
  }
}
