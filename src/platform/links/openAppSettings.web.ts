/** Browsers keep a page's permissions beside its address, where no page can lead. */
export const openAppSettings = async (): Promise<void> => {};
