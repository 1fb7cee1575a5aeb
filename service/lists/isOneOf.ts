/** Whether the text is among the values of an enumeration. */
export const isOneOf = (values: readonly string[], value: string): boolean => values.includes(value);
