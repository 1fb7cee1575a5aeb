/** Emoji with what joins and varies them, and blanks between them. Digits and signs are emoji only with a keycap. */
export const EMOJI_ONLY_REGEX =
  /^\s*(?:(?:[0-9#*]\ufe0f?\u20e3|\p{RI}{2}|\p{Extended_Pictographic}(?:\ufe0f|\p{Emoji_Modifier})*(?:\u200d\p{Extended_Pictographic}(?:\ufe0f|\p{Emoji_Modifier})*)*)\s*)+$/u;
