/** Whether the input of an edit holds anything to send. Null counts: it clears a field. */
export const hasChanges = (input: object): boolean =>
  Object.values(input).some((value) => value !== undefined);
