import { equal } from "@wry/equality";

/** Null takes a value out. */
export type Changes<Input> = { [Field in keyof Input]?: Input[Field] | null };

/** The organization's own fields, each with its id under a name of its kind. */
type CustomValues = readonly { value?: string | null }[];

/** The service keeps those that a change doesn't name, and a new thing is sent without its empty ones. */
function nameEmptied(sent: CustomValues = [], now: CustomValues = []): CustomValues {
  const emptied = sent.map((field) => ({ ...field, value: "" }));
  return [...now, ...emptied.filter((field) => !now.some((other) => equal({ ...other, value: "" }, field)))];
}

const get = (values: object, field: string) => Reflect.get(values, field);

/** What an edit must say to make the one input of the other. */
export function getChanges<Input extends object>(sent: Input, input: Input): Changes<Input> {
  const changes = Object.keys({ ...sent, ...input }).map((field) => {
    const before = get(sent, field);
    const now = get(input, field);
    if (equal(before, now)) return {};
    return { [field]: field === "customFieldValues" ? nameEmptied(before, now) : (now ?? null) };
  });
  return Object.assign({}, ...changes);
}
