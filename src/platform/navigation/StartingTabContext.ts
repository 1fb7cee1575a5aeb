import { createContext } from "react";

/** True in the tab that a start opens, until it has its answers: what isn't in sight there lets it go first. */
export const StartingTabContext = createContext(false);
