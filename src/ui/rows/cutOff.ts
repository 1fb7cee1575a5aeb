/** What reaches out of the view isn't shown. */
export const cutOff = { overflow: "hidden" } as const;
