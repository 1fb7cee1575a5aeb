import { watchOrganization } from "#/data/session";
import { store } from "#/data/store/store";

let clearings = 0;

/** To be called before the cache is emptied, so that cachings under way don't fill it again. */
export function stopCachings(): void {
  clearings += 1;
}

/**
 * Gives a function that tells whether a caching that begins now may go on. It may not after the cache was emptied, in
 * another organization or, unless `alsoOffline`, in offline mode.
 */
export function watchCaching(organizationId: number, { alsoOffline = false } = {}): () => boolean {
  const isSameOrganization = watchOrganization(organizationId);
  const before = clearings;
  return () =>
    before === clearings &&
    isSameOrganization() &&
    (alsoOffline || !store.getState().offlineSettings.isOffline);
}
