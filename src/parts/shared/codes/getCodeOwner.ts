import type { IBarcodeSearchQuery } from "#/parts/shared/codes/BarcodeSearchQuery.generated";

type Organization = NonNullable<NonNullable<IBarcodeSearchQuery["me"]>["organization"]>;
type Parent = NonNullable<Organization["barcode"]>["parent"];

/** An asset, or the parts that share the code. */
export type CodeOwner = Extract<Parent, { id: number }>;

/** What carries a code. Whatever is deleted keeps its own, but the label is free for others. */
export function getCodeOwner(parent: Parent | undefined): CodeOwner | undefined {
  if (parent?.__typename === "Asset") return parent.archivedAt ? undefined : parent;
  if (parent?.__typename !== "PartSku") return undefined;
  const data = (parent.parts?.data ?? []).filter(({ archivedAt }) => !archivedAt);
  return data.length > 0 ? { ...parent, parts: { ...parent.parts, data } } : undefined;
}
