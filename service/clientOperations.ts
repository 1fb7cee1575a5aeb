/*
 * Collects GraphQL operations from files and folders and gives each one a document that can be
 * sent as it stands. All files are read before any document is built, because an operation may use
 * a fragment from a file that comes later. Fragments are known by name across all files, so a
 * later one replaces an earlier one of the same name.
 */
import { existsSync, readFileSync, readdirSync } from "node:fs";
import { join } from "node:path";
import {
  type DocumentNode,
  type FragmentDefinitionNode,
  Kind,
  type OperationDefinitionNode,
  parse,
  visit,
} from "graphql";

export interface ClientOperation {
  name: string;
  definition: OperationDefinitionNode;
  /** The operation with the fragments that it needs, as the client sends it. */
  document: DocumentNode;
}

/** Every operation in the given files, and in the .graphql files of the given folders. */
export function readClientOperations(paths: readonly string[]): ClientOperation[] {
  const operations: OperationDefinitionNode[] = [];
  const fragments = new Map<string, FragmentDefinitionNode>();
  for (const file of paths.flatMap(graphqlFiles)) {
    const text = readFileSync(file, "utf8");
    // The parser throws on a document without definitions, so blank files are passed over.
    if (!/\S/.test(text)) continue;
    for (const definition of parse(text, { noLocation: true }).definitions) {
      if (definition.kind === Kind.OPERATION_DEFINITION) operations.push(definition);
      if (definition.kind === Kind.FRAGMENT_DEFINITION) fragments.set(definition.name.value, definition);
    }
  }

  return operations.map((definition) => {
    const needed = new Set<FragmentDefinitionNode>();
    const collect = (node: OperationDefinitionNode | FragmentDefinitionNode) =>
      visit(node, {
        FragmentSpread({ name }) {
          const fragment = fragments.get(name.value);
          // The check for known fragments also ends the recursion when fragments refer to each
          // other. A name that isn't found is left out without an error.
          if (!fragment || needed.has(fragment)) return;
          needed.add(fragment);
          collect(fragment);
        },
      });
    collect(definition);
    return {
      name: definition.name?.value ?? "",
      definition,
      document: { kind: Kind.DOCUMENT, definitions: [definition, ...needed] },
    };
  });
}

function graphqlFiles(path: string): string[] {
  // A path to a file is taken at its word, so reading it throws if it doesn't exist. A missing
  // folder just gives no files.
  if (path.endsWith(".graphql")) return [path];
  if (!existsSync(path)) return [];
  // Sorted within a folder, so the operations come in the same order whatever the file system
  // returns.
  return readdirSync(path, { recursive: true, encoding: "utf8" })
    .filter((file) => file.endsWith(".graphql"))
    .toSorted()
    .map((file) => join(path, file));
}
