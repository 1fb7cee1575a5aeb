import { useEffect, useState } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { BarcodeSearchQueryDocument } from "#/parts/shared/codes/BarcodeSearchQuery.generated";
import { type CodeOwner, getCodeOwner } from "#/parts/shared/codes/getCodeOwner";

const TYPING_PAUSE_MS = 500;

/** What carries the code already, if that is a conflict for the form of an asset or a part: parts may share a code. */
export function useFindExistingBarcodeParent(code: string, kind: "Asset" | "PartSku"): CodeOwner | undefined {
  const [barcode, setBarcode] = useState(code);
  useEffect(() => {
    const timer = setTimeout(() => setBarcode(code), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [code]);

  const { data } = useZLQuery(BarcodeSearchQueryDocument, { variables: { barcode }, skip: barcode === "" });
  const owner = getCodeOwner(data?.me?.organization?.barcode?.parent);
  return owner?.__typename === "PartSku" && kind === "PartSku" ? undefined : owner;
}
