import { type DefinitionNode, type DocumentNode, Kind, parse } from "graphql";

/**
 * The tag of all generated documents; what is put into it are the documents of its fragments. The client's own tag
 * parses as the code loads, and each fragment again in every document that uses it. This one parses each text once,
 * and not before it is needed: a screen brings many mutations that nobody sends.
 */
export const gql = (texts: TemplateStringsArray, ...fragments: DocumentNode[]): DocumentNode => ({
  kind: Kind.DOCUMENT,
  get definitions(): DefinitionNode[] {
    const own = parse(texts.join(""), { noLocation: true }).definitions;
    const value = [...new Set([...own, ...fragments.flatMap(({ definitions }) => definitions)])];
    // A plain property from now on: the client copies documents, and writes to the copy.
    Object.defineProperty(this, "definitions", { value, writable: true });
    return value;
  },
});
