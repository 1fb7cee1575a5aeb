import type { ReactNode } from "react";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import type { BarcodeSheetArguments } from "#/layouts/props/barcodes";
import { BarcodeSearchQueryDocument } from "#/parts/shared/codes/BarcodeSearchQuery.generated";
import { getCodeOwner } from "#/parts/shared/codes/getCodeOwner";
import { EmptySearch } from "#/ui/pickers/EmptySearch";
import { StandardQueryHandlerContainer } from "#/ui/query/StandardQueryHandlerContainer";

interface Props {
  componentId: string;
  barcode: string;
  children: (found: Pick<BarcodeSheetArguments, "codeData" | "barcodeParent">) => ReactNode;
}

/** Asks the service what carries a code. A cached answer isn't shown first: the code may have been attached since. */
export function BarcodeLookup({ componentId, barcode, children }: Props) {
  const { data, ...query } = useZLQuery(BarcodeSearchQueryDocument, { variables: { barcode } });

  function renderResult() {
    if (!data || query.loading || query.error) return null;
    const record = data.me?.organization?.barcode;
    const owner = getCodeOwner(record?.parent);
    if (record && owner) return children({ codeData: record.barcode, barcodeParent: owner });
    if (!record || (record.parent && "id" in record.parent)) return children({ codeData: barcode });
    return (
      <EmptySearch
        title="Barcode was found"
        emptyText="Barcode Element is unsupported. Please update your app."
      />
    );
  }

  return (
    <StandardQueryHandlerContainer componentId={componentId} {...query}>
      {renderResult}
    </StandardQueryHandlerContainer>
  );
}
