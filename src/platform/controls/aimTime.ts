/** In milliseconds. Nobody who sees rows move can aim anew any faster. */
export const AIM_TIME = 400;
