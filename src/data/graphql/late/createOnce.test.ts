/*
 * Tries `createOnce` against a make-believe service that can lose a request or an answer. `open`
 * gives a test its list of things, a draft that keeps the note between tries, switches for the
 * line, and `create`, which ties them to `createOnce`. Typically a try fails, the test turns the
 * line on again and tries once more with the same or another title. The answer tells which way it
 * went: `answered` for a new thing, `found` for one recovered, `refused` for a correction turned
 * down.
 */
import { CombinedGraphQLErrors } from "@apollo/client";
import { expect, test, vi } from "vitest";
import { appActions } from "#/data/appActions";
import { createOnce, type SendableDraft } from "#/data/graphql/late/createOnce";
import { persistor } from "#/data/store/store";

vi.mock("#/data/graphql/client", () => ({
  getGraphQLClient: async () => ({ refetchQueries: async () => {} }),
}));

interface Input {
  title: string;
  place?: string | null;
  color?: string | null;
  customFieldValues?: { fieldId: number; value: string }[] | null;
}

/** Somebody's draft, and a service that has one thing of that name already. */
function open() {
  const made: ({ id: number; creator?: { id: number } } & Input)[] = [{ id: 1, title: "Pump" }];
  const draft = {
    form: {} as { attempt?: unknown },
    // Replaces the whole form, and `createOnce` reads it as it is called: a note left by a failed
    // try is thus found by the next.
    onChangeForm: (changes: object) => void (draft.form = changes),
  };
  const line = {
    isStuck: undefined as Promise<void> | undefined,
    works: true,
    losesRequest: false,
    losesAnswer: false,
    refusesEdits: false,
    hidesCreators: false,
    shown: undefined as string | undefined,
    /** What the draft held when the service was last asked. */
    held: {} as SendableDraft["form"],
  };
  const reach = () => {
    if (!line.works) throw new TypeError("Failed to fetch");
  };
  // Runs after the service has done its work. A loss breaks the line until the test sets `works`:
  // the check that `createOnce` makes right after a failure fails too, so the error gets through
  // and the note stays in the draft.
  const answer = () => {
    if (line.losesAnswer) line.works = line.losesAnswer = false;
    reach();
  };
  const create = (title: string, others: Partial<Input> = {}, form: SendableDraft = draft) =>
    createOnce<Input, (typeof made)[number], string>(
      form,
      { title, ...others },
      {
        async findAlike(_, _errand, limit) {
          line.held = draft.form;
          await line.isStuck;
          reach();
          // Copies, so that a later edit of `made` doesn't reach what `createOnce` already holds:
          // `toAnswer` gets the new title only if the thing is asked for again.
          return made.slice(-limit).map((thing) => ({ ...thing }));
        },
        isAlike: (thing, input) => thing.title === input.title,
        async getCreator({ creator }) {
          if (line.hidesCreators) throw new CombinedGraphQLErrors({ errors: [{ message: "Not allowed." }] });
          return creator;
        },
        async send() {
          if (line.losesRequest) line.works = line.losesRequest = false;
          reach();
          // Ids rise, as recovery takes only those above the highest id noted before sending.
          made.push({ id: made.length + 1, title, ...others });
          answer();
          return "answered";
        },
        async edit(thing, changes) {
          reach();
          if (line.refusesEdits) return { success: false };
          Object.assign(made.find(({ id }) => id === thing.id) ?? {}, changes);
          answer();
          return { success: true };
        },
        toAnswer({ success }, thing) {
          line.shown = thing.title;
          return success ? "found" : "refused";
        },
      },
    );
  return { made, draft, line, create };
}

test("what was answered may be made again", async () => {
  const { made, draft, create } = open();
  expect([await create("Pump"), await create("Pump")]).toEqual(["answered", "answered"]);
  expect(made).toHaveLength(3);
  expect(draft.form.attempt).toBeUndefined();
});

test.each(["Pump", "Pumps"])(
  "what has arrived without an answer isn't made again, but becomes %s",
  async (title) => {
    const { made, line, create } = open();
    line.losesAnswer = true;
    await expect(create("Pump")).rejects.toThrow("Failed to fetch");
    // The line is still down, so the recovery can't ask; it must fail rather than send again, and
    // keep the note for the third try.
    await expect(create(title)).rejects.toThrow("Failed to fetch");
    line.works = true;
    expect(await create(title)).toBe("found");
    expect(line.shown).toBe(title);
    expect(made).toEqual([
      { id: 1, title: "Pump" },
      { id: 2, title },
    ]);
  },
);

test("what has arrived isn't made again after the answer to its correction was lost, too", async () => {
  const { made, line, create } = open();
  for (const title of ["Pump", "Pumps"]) {
    line.losesAnswer = true;
    await expect(create(title)).rejects.toThrow("Failed to fetch");
    line.works = true;
  }
  // The draft notes `Pump` as sent, `Pumps` as an edit, and the id 2. The input equals what was
  // sent but differs from the edit, so the title still counts as changed and is set back to
  // `Pump`.
  expect(await create("Pump")).toBe("found");
  expect(made).toEqual([
    { id: 1, title: "Pump" },
    { id: 2, title: "Pump" },
  ]);

  // A colleague deletes it while the next correction has no answer yet.
  for (const title of ["Valve", "Valves"]) {
    line.losesAnswer = true;
    await expect(create(title)).rejects.toThrow("Failed to fetch");
    line.works = true;
  }
  made.pop();
  expect(await create("Valves")).toBe("answered");
});

test.each([
  ["stays where the person left the field alone", "Hall", "Yard"],
  ["goes where the person has emptied the field", undefined, null],
])("what a colleague changes after a lost answer %s", async (_, place, expected) => {
  const { made, line, create } = open();
  line.losesAnswer = true;
  await expect(create("Pump", { place: "Hall" })).rejects.toThrow("Failed to fetch");
  line.works = true;
  Object.assign(made[1] ?? {}, { place: "Yard" });
  // Only what differs from the input sent is corrected: `Hall` against `Hall` is no change, so
  // `Yard` stays, while `Hall` against undefined becomes null and overwrites it.
  await create("Pumps", { place });
  expect(made[1]).toEqual({ id: 2, title: "Pumps", place: expected });
});

test("a custom field that is emptied after a lost answer is named in the correction", async () => {
  const { made, line, create } = open();
  const serial = { fieldId: 1, value: "A7" };
  const size = { fieldId: 2, value: "L" };
  line.losesAnswer = true;
  await expect(create("Pump", { customFieldValues: [serial, size] })).rejects.toThrow("Failed to fetch");
  line.works = true;
  await create("Pump", { customFieldValues: [size] });
  expect(made[1]?.customFieldValues).toEqual([size, { ...serial, value: "" }]);
});

test("what has arrived isn't made again after its correction was refused, either", async () => {
  const { made, line, create } = open();
  line.losesAnswer = true;
  await expect(create("Pump")).rejects.toThrow("Failed to fetch");
  line.works = true;
  // This person isn't told who made it.
  line.hidesCreators = true;
  line.refusesEdits = true;
  // A refusal counts as an answer, so nothing is sent in its place, and the note keeps the id 2
  // for the second call. The hidden creator counts as this person.
  expect([await create("Pumps"), await create("Pumps")]).toEqual(["refused", "refused"]);
  expect(made).toHaveLength(2);
});

test("what has arrived isn't made again if the app ends before its correction has come back", async () => {
  const { made, line, create } = open();
  line.losesAnswer = true;
  await expect(create("Pump")).rejects.toThrow("Failed to fetch");
  line.works = true;
  await create("Pumps");
  const ask = vi.spyOn(appActions, "askWhetherToReplace");
  // `held` dates from the last question to the service, after the edit and before the note was
  // cleared: it is what a restarted app would find. `Pumps` is already noted as the last edit, so
  // nobody is asked.
  expect(await create("Pumps", {}, { form: line.held, onChangeForm: () => {} })).toBe("found");
  expect(ask).not.toHaveBeenCalled();
  expect(made).toHaveLength(2);
});

test("whether the input replaces what has arrived is asked once, and not about a colour", async () => {
  const ask = vi.spyOn(appActions, "askWhetherToReplace");
  const { line, create } = open();
  // Each row loses its answer, so the next is compared with it: red to blue changes only the
  // colour, `Pump` to `Pumps` needs the question, blue to green doesn't.
  for (const [title, color, questions] of [
    ["Pump", "red", 0],
    ["Pump", "blue", 0],
    ["Pumps", "blue", 1],
    ["Pumps", "green", 1],
  ] as const) {
    line.losesAnswer = true;
    await expect(create(title, { color })).rejects.toThrow("Failed to fetch");
    line.works = true;
    expect(ask).toHaveBeenCalledTimes(questions);
  }
  // What was refused may be another thing.
  line.refusesEdits = true;
  // A refused correction puts the former state, `Pumps`, back at the end of the noted edits, so
  // `Valve` differs from it again the second time.
  for (const questions of [2, 3]) {
    expect(await create("Valve")).toBe("refused");
    expect(ask).toHaveBeenCalledTimes(questions);
  }
});

test("what hasn't arrived is sent again", async () => {
  const { made, line, create } = open();
  line.works = false;
  await expect(create("Pump")).rejects.toThrow("Failed to fetch");
  line.works = true;
  expect(await create("Pump")).toBe("answered");
  expect(made).toHaveLength(2);
});

test.each(["Pump", "Pumps"])(
  "what a colleague has made meanwhile isn't taken for what was sent, nor becomes %s",
  async (title) => {
    vi.spyOn(persistor, "getPersonId").mockReturnValue(1);
    const { made, line, create } = open();
    line.losesRequest = true;
    await expect(create("Pump")).rejects.toThrow("Failed to fetch");
    line.works = true;
    const theirs = { id: 2, title: "Pump", creator: { id: 2 } };
    made.push(theirs);
    expect(await create(title)).toBe("answered");
    expect(made).toEqual([{ id: 1, title: "Pump" }, theirs, { id: 3, title }]);
  },
);

test("what was there before isn't taken for what was sent, though it has its name since", async () => {
  const { made, line, create } = open();
  line.losesRequest = true;
  await expect(create("Valve")).rejects.toThrow("Failed to fetch");
  line.works = true;
  Object.assign(made[0] ?? {}, { title: "Valve" });
  expect(await create("Valve")).toBe("answered");
  expect(made).toHaveLength(2);
});

test("what has arrived without an answer isn't made again, however much has come since", async () => {
  const { made, line, create } = open();
  line.losesAnswer = true;
  await expect(create("Valve")).rejects.toThrow("Failed to fetch");
  line.works = true;
  // Puts 27 things on top of the one with id 2, so the newest 28 must be asked for. A next try
  // asks for `PAGE_SIZE`, while the check right after a failure asks for `VERY_SMALL`.
  for (let id = 3; id < 30; id++) made.push({ id, title: "Pump" });
  expect(await create("Valve")).toBe("found");
});

const openAnother = () => ({ form: {}, onChangeForm: () => {} });

test("what another form sends while the line stands still isn't made again, unless it differs", async () => {
  const { made, line, create } = open();
  let release: (() => void) | undefined;
  // Keeps the questions to the service waiting, so that the three forms overlap. Colour doesn't
  // tell inputs apart: the blue `Pump` has its turn after the red one and finds it, while `Valve`
  // is sent as a thing of its own.
  line.isStuck = new Promise((resolve) => (release = resolve));
  const first = create("Pump", { color: "red" });
  const same = create("Pump", { color: "blue" }, openAnother());
  const different = create("Valve", {}, openAnother());
  release?.();
  expect(await Promise.all([first, same, different])).toEqual(["answered", "found", "answered"]);
  expect(await create("Pump", {}, openAnother())).toBe("answered");
  expect(made.map(({ title }) => title).toSorted()).toEqual(["Pump", "Pump", "Pump", "Valve"]);
});

test("a form that fails while another one sends the same has the answer of that one", async () => {
  const { made, line, create } = open();
  line.losesRequest = true;
  const first = create("Pump");
  // The note of the first form is handed to this one, whose `onChangeForm` then mends the line: it
  // finds nothing arrived, sends, and the first form gets that answer instead of its error.
  const same = create("Pump", {}, { form: {}, onChangeForm: () => (line.works = true) });
  expect(await Promise.all([first, same])).toEqual(["answered", "answered"]);
  expect(made).toHaveLength(2);
});
