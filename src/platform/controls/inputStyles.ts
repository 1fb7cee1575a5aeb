/** What the browser needs to show an input as the device does. */
export const plainInput = {};
export const growingInput = {};

/** For a scroll view whose foot is covered, by so many points: it keeps what is typed above them. */
export const typesAbove = (_height: number) => ({});
