import { expect, test } from "vitest";
import { expandText, joinFragments, type Options } from "#/i18n/texts/expandText";
import type { Language, Texts } from "#/i18n/texts/Language";
import { english } from "#/i18n/languages/english";
import { french } from "#/i18n/languages/french";

const makeLanguage = (base: Language, texts: Texts): Language => ({ ...base, texts });

const fallback = makeLanguage(english, {
  common: { day: "{{count}} day", day_plural: "{{count}} days", set: "Set", deep: { er: "deeper" } },
  list: {
    empty: "No {{entities}} found",
    empty_query: '$t(list::empty, {"context": ""}) that match {{query}}.',
    minute: "minute",
    minute_plural: "minutes",
    minute_short: "min",
    greeting: "Hi {{name, lowercase}}{{rest}}, $t(set)! <link />",
    note: "« {{title}} » : {{text}}",
    ofKind: "$t(list::kinds.{{kind}}, uppercase)",
    kinds: { one: "First kind" },
  },
  labels: { team: ["Team $t(labels::team) {{count}}"], count: { team: "$t(labels::team)" } },
});
const chosen = makeLanguage(french, { common: { day: "{{count}} jour", day_plural: "{{count}} jours" } });

test.each<[key: string, options: Options, text: string]>([
  ["day", { count: 0 }, "0 jour"],
  ["day", { count: 1 }, "1 jour"],
  ["day", { count: 2 }, "2 jours"],
  // A count in words chooses no form.
  ["day", { count: "2" }, "2 jour"],
  // From here on, only the fallback has the texts, with its own rule for plurals.
  ["list::minute", { count: 0 }, "minutes"],
  ["list::minute", { count: 5, context: "short" }, "min"],
  ["list::minute", { count: 5, context: "female" }, "minutes"],
  ["list::minute", { context: "" }, "minute"],
  ["deep.er", {}, "deeper"],
  ["list::empty", { entities: "Jobs", context: "query", query: "“a”" }, "No Jobs found that match “a”."],
  ["list::ofKind", { kind: "one" }, "FIRST KIND"],
  ["list::greeting", { name: "ANN" }, "Hi ann, Set! <link />"],
  // No line breaks between a word and its mark. What people write is shown as it is.
  ["list::note", { title: "Pump", text: "dry : stop" }, "«\u00a0Pump\u00a0»\u00a0: dry : stop"],
  [
    "list::greeting",
    { name: "$T(SET)", rest: "{{name}}<link />" },
    "Hi $t(set){{name}}<link />, Set! <link />",
  ],
  ["labels::count.team", { count: 3 }, "Team $t(labels::team) {{count}}"],
  ["list::none.such", {}, "none.such"],
  ["list::kinds", {}, "kinds"],
  ["list::none", { defaultValue: "Nothing" }, "Nothing"],
])("%s with %o reads %s", (key, options, text) => {
  expect(joinFragments(expandText([chosen, fallback], key, options))).toBe(text);
});

test("only the tags of the text itself make room for components", () => {
  const fragments = expandText([fallback], "list::greeting", { name: "<link />" });
  expect(fragments.filter((fragment) => typeof fragment !== "string")).toEqual([
    { tag: "link", written: "<link />" },
  ]);
});
