import { createContext } from "react";

/**
 * True in the first tab of a start until its queries are answered: `useZLQuery` holds back those that can wait, and no
 * subscription runs.
 */
export const StartingTabContext = createContext(false);
