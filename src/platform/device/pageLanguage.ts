/** Only pages have a language; a device speaks its own. */
export const setPageLanguage = (_tag: string): void => {};
