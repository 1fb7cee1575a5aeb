import { expect, test } from "vitest";
import { EMOJI_ONLY_REGEX } from "#/ui/tokenizedText/emojiOnly";

test.each([
  ["👍🏽", true],
  ["👨‍👩‍👧 🎉", true],
  ["❤️", true],
  ["1️⃣🇫🇷", true],
  ["12", false],
  ["👍 ok", false],
  ["", false],
])("“%s” consists of emoji: %s", (text, expected) => {
  expect(EMOJI_ONLY_REGEX.test(text)).toBe(expected);
});
