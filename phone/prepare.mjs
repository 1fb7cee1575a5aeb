import { build } from "../scripts/build.mjs";

/** Journeys walk through the code that is there, not through the last bundle. */
export default () => build("phone");
