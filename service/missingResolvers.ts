import { fileURLToPath } from "node:url";
import { TypeInfo, validate, validateSchema, visit, visitWithTypeInfo } from "graphql";
import { readClientOperations } from "./clientOperations";
import { schema } from "./graphql/schema";

// Checks the schema and the client's operations against each other, and lists the operations that the sample service
// can't answer yet: those with an operation or a field with arguments that nothing resolves.
// Further .graphql files or folders may be named as arguments; without any, the client's own are read.

const given = process.argv.slice(2);
const source = fileURLToPath(new URL("../src", import.meta.url));
const operations = readClientOperations(given.length > 0 ? given : [source]);

const invalid = validateSchema(schema).map(({ message }) => message);
const missing: string[] = [];
for (const { name, document } of operations) {
  invalid.push(...validate(schema, document).map(({ message }) => `${name}: ${message}`));
  const unresolved = new Set<string>();
  const types = new TypeInfo(schema);
  visit(
    document,
    visitWithTypeInfo(types, {
      Field() {
        const field = types.getFieldDef();
        const parent = types.getParentType();
        if (!field || !parent || !("getFields" in parent) || field.resolve || field.subscribe) return;
        const isRoot = /^(?:Query|Mutation|Subscription)$/.test(parent.name);
        if (isRoot || field.args.length > 0) unresolved.add(`${parent.name}.${field.name}`);
      },
    }),
  );
  if (unresolved.size > 0) missing.push(`${name}: ${[...unresolved].join(", ")}`);
}

for (const line of invalid) console.error(line);
for (const line of missing) console.log(line);
console.log(
  `${operations.length} operations, ${missing.length} without a resolver, ${invalid.length} faults.`,
);
process.exitCode = invalid.length > 0 || missing.length > 0 ? 1 : 0;
