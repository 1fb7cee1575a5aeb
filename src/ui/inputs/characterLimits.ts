/** Soft limits: people can type on beyond them, and the counter goes below zero. Lengths are those of JavaScript. */
export const MAX_TITLE_CHAR_LIMIT = 255;
export const MAX_FORM_TITLE_CHAR_LIMIT = 512;
export const MAX_FORM_CUSTOM_FIELD_CHAR_LIMIT = 512;
export const MAX_DESCRIPTION_CHAR_LIMIT = 4096;
/** The counter shows when this many characters or fewer remain. */
export const CHAR_BEFORE_LIMIT = 40;

interface CharacterLimitState {
  displayCharacterLimit: boolean;
  /** Negative beyond the limit; absent where there is no limit. */
  charsLeft?: number;
}

interface Options {
  maxLength?: number;
  warningLength: number;
}

export function getCharacterLimitState(
  value?: string | null,
  { maxLength, warningLength }: Options = {
    maxLength: MAX_DESCRIPTION_CHAR_LIMIT,
    warningLength: CHAR_BEFORE_LIMIT,
  },
): CharacterLimitState {
  if (!maxLength) return { displayCharacterLimit: false };
  const charsLeft = maxLength - (value?.length ?? 0);
  return { displayCharacterLimit: charsLeft <= warningLength, charsLeft };
}
