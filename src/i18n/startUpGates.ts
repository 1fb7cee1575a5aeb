const notYet = () => {};

function makeGate(): { open: () => void; wait: () => Promise<void> } {
  let open = notYet;
  const opened = new Promise<void>((resolve) => {
    open = resolve;
  });
  return { open, wait: () => opened };
}

const storage = makeGate();
const translations = makeGate();

/** Start-up has read the session: others may read what is stored. */
export const safeToUseStorage = storage.open;
export const waitUntilSafeToUseStorage = storage.wait;

/** The language is chosen and its texts are there: the first screen may show. */
export const i18nInitialized = translations.open;
export const waitUntilI18nInitialized = translations.wait;
