import { watchOrganization } from "#/data/session";
import { store } from "#/data/store/store";

let clearings = 0;

/** The cache is being emptied: what is under way must not fill it again. */
export function stopCachings(): void {
  clearings += 1;
}

/** Gives the question whether a caching that begins now should go on. In offline mode it mostly shouldn't. */
export function watchCaching(organizationId: number, { alsoOffline = false } = {}): () => boolean {
  const isSameOrganization = watchOrganization(organizationId);
  const before = clearings;
  return () =>
    before === clearings &&
    isSameOrganization() &&
    (alsoOffline || !store.getState().offlineSettings.isOffline);
}
