import { useEffect, useState } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import {
  BarcodeSearchQueryDocument,
  type IBarcodeSearchQuery,
} from "#/parts/shared/codes/BarcodeSearchQuery.generated";

type Organization = NonNullable<NonNullable<IBarcodeSearchQuery["me"]>["organization"]>;

/** An asset, or the parts that share the code. */
export type CodeOwner = Extract<NonNullable<Organization["barcode"]>["parent"], { id: number }>;

const TYPING_PAUSE_MS = 500;

/**
 * What carries the code already, if that is a conflict for the form of an asset or a part. Deleted entities don't
 * count, and parts may share a code.
 */
export function useFindExistingBarcodeParent(code: string, kind: "Asset" | "PartSku"): CodeOwner | undefined {
  const [barcode, setBarcode] = useState(code);
  useEffect(() => {
    const timer = setTimeout(() => setBarcode(code), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [code]);

  const { data } = useZLQuery(BarcodeSearchQueryDocument, { variables: { barcode }, skip: barcode === "" });
  const owner = data?.me?.organization?.barcode?.parent;
  if (owner?.__typename === "Asset") return owner.archivedAt ? undefined : owner;
  if (owner?.__typename !== "PartSku" || kind === "PartSku") return undefined;
  return owner.parts?.data.some(({ archivedAt }) => !archivedAt) ? owner : undefined;
}
