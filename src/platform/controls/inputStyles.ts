/** What the browser needs to show an input as the device does. */
export const plainInput = {};
export const growingInput = {};
