/** Matches texts that consist of emoji and blanks. Digits, "#" and "*" count only as keycaps ("1️⃣"). */
export const EMOJI_ONLY_REGEX =
  /^\s*(?:(?:[0-9#*]\ufe0f?\u20e3|\p{RI}{2}|\p{Extended_Pictographic}(?:\ufe0f|\p{Emoji_Modifier})*(?:\u200d\p{Extended_Pictographic}(?:\ufe0f|\p{Emoji_Modifier})*)*)\s*)+$/u;
