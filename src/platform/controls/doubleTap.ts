/** In milliseconds, from the first tap to the second. That one isn't meant for what has just taken the place. */
export const DOUBLE_TAP = 400;
