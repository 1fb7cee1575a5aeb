/** One types file for the schema; beside every .graphql file, its types and its document. */
const scalars = { DateTime: "string" };

const names = { typesPrefix: "I", enumPrefix: true, scalars };

export default {
  schema: "api/schema.graphql",
  documents: "src/**/*.graphql",
  ignoreNoDocuments: true,
  // Lists of choices follow the order in which the schema names them.
  config: { sort: false },
  generates: {
    "src/data/schema.generated.ts": { plugins: ["typescript"], config: { ...names, onlyEnums: false } },
    "src/data/graphql/cacheRules.generated.ts": { plugins: ["./scripts/cacheRules.mjs"] },
    "src/": {
      preset: "near-operation-file",
      presetConfig: { extension: ".generated.ts", baseTypesPath: "data/schema.generated.ts" },
      plugins: ["typescript-operations", "typed-document-node"],
      // `gqlImport` takes no module with a "#" in its name.
      hooks: { beforeOneFileWrite: (_path, text) => text.replace("'our-tag'", "'#/data/graphql/gql'") },
      config: {
        ...names,
        documentMode: "graphQLTag",
        gqlImport: "our-tag#gql",
        inlineFragmentTypes: "combine",
        dedupeOperationSuffix: true,
      },
    },
  },
};
