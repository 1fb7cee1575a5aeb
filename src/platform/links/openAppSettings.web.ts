/** Does nothing: no page can open the place where browsers keep its permissions. */
export const openAppSettings = async (): Promise<void> => {};
