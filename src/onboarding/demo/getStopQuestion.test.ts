import { expect, test } from "vitest";
import { getLabels } from "#/i18n/entityLabels";
import { i18n } from "#/i18n/i18n";
import { getStopQuestion } from "#/onboarding/demo/getStopQuestion";

test.each([
  ["endDemo", "Should we keep the sample content?", ["Keep Content keeps", "Erase Sample Content erases"]],
  ["vendors", "You’re about to start adding Vendors!", ["Finish Demo erases", "Keep Sample Content keeps"]],
] as const)("each answer to %s does what it says", (variant, title, answers) => {
  const question = getStopQuestion(i18n.t, getLabels(), variant);
  expect(question.title).toBe(title);
  expect(question.answers.map(({ text, archive }) => `${text} ${archive ? "erases" : "keeps"}`)).toEqual(
    answers,
  );
});
