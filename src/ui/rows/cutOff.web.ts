/** A browser scrolls what is merely hidden into sight when a row takes the focus. */
export const cutOff = { overflow: "clip" } as const;
