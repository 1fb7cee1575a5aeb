/**
 * Checks the shape only: no whitespace, an @, and a later dot with text around it.
 */
export const isEmailAddress = (value: string): boolean => /^\S+@\S+\.\S+$/.test(value);
