/** Where the line fails while somebody waits for the first answer, it is asked again so many milliseconds later. */
export const RETRY_INTERVAL = 3000;
