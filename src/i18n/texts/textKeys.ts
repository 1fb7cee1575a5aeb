import type { enResources } from "#/translations/enResources";
import type { esResources } from "#/translations/esResources";
import type { frResources } from "#/translations/frResources";

type English = typeof enResources;
type Translations = English | typeof esResources | typeof frResources;

type Paths<Node, Before extends string> = {
  [Name in keyof Node & string]: Node[Name] extends string
    ? `${Before}${Name}`
    : Paths<Node[Name], `${Before}${Name}.`>;
}[keyof Node & string];

/** A namespace, "::" and a path; a key without a namespace belongs to "common". */
export type TextKey =
  | { [Namespace in keyof English]: Paths<English[Namespace], `${Namespace}::`> }[keyof English]
  | Paths<English["common"], "">;

type Leaf<Node, Path extends string> = Path extends `${infer Head}.${infer Rest}`
  ? Head extends keyof Node
    ? Leaf<Node[Head], Rest>
    : never
  : Path extends keyof Node
    ? Node[Path]
    : never;

type TextAt<Texts, Key extends string> = Key extends `${infer Namespace}::${infer Path}`
  ? Namespace extends keyof Texts
    ? Leaf<Texts[Namespace], Path>
    : never
  : "common" extends keyof Texts
    ? Leaf<Texts["common"], Key>
    : never;

/** The texts that a lookup may end at in one language: the variant of the context, else the base, with its plural. */
type Forms<Texts, Key extends string, Context extends string> = Context extends ""
  ? TextAt<Texts, Key | `${Key}_plural`>
  : [TextAt<Texts, `${Key}_${Context}`>] extends [never]
    ? TextAt<Texts, Key | `${Key}_plural`>
    : TextAt<Texts, `${Key}_${Context}` | `${Key}_${Context}_plural`>;

type FormsInAll<Key extends string, Context extends string, Texts = Translations> = Texts extends unknown
  ? Forms<Texts, Key, Context>
  : never;

type BeforeComma<Text> = Text extends `${infer Name},${string}` ? Name : Text;

type VariablesIn<Text> = Text extends `${string}{{${infer Inside}}}${infer Rest}`
  ? BeforeComma<Inside> | VariablesIn<Rest>
  : never;

type ReferencesIn<Text> = Text extends `${string}$t(${infer Inside})${infer Rest}`
  ? BeforeComma<Inside> | ReferencesIn<Rest>
  : never;

type TagsIn<Text> = Text extends `${string}<${infer Name}/>${infer Rest}`
  ? (Name extends `${infer Trimmed} ` ? Trimmed : Name) | TagsIn<Rest>
  : never;

type VariablesOf<Text> =
  | VariablesIn<Text>
  | (ReferencesIn<Text> extends infer Key
      ? Key extends string
        ? VariablesIn<FormsInAll<Key, "">>
        : never
      : never);

/** What a text needs in any of the languages: {name: value}. */
export type Variables<Key extends string, Context extends string = ""> = {
  [Name in VariablesOf<FormsInAll<Key, Context>> & string]: string | number;
};

/** The places for components in a text, in any of the languages. */
export type Tags<Key extends string> = TagsIn<FormsInAll<Key, "">>;
