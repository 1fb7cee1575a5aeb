/** In milliseconds: a tap this soon after another isn't meant for what has appeared under the finger in between. */
export const DOUBLE_TAP = 400;
