import { InMemoryCache } from "@apollo/client";

/**
 * The client reads what screens show through a layer for optimistic results, even while there are none: in a long list
 * that is twice the work, and comparing it with the data below reads it once more. This one leaves out the empty layer.
 */
export class ReadOnceCache extends InMemoryCache {
  constructor(...config: ConstructorParameters<typeof InMemoryCache>) {
    super(...config);
    this.#dropEmptyLayer();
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
