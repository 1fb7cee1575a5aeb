/** Whether the store's own app can show a page of the store. */
export const hasStoreApp = false;
