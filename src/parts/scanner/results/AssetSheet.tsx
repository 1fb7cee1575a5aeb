import type { PickedAsset } from "#/layouts/props/entities";
import { EntityHeader } from "#/parts/scanner/results/EntityHeader";
import { type ResultActions, ResultSheet } from "#/parts/scanner/results/ResultSheet";
import { AssetPlaceholder } from "#/ui/illustrations/placeholders";

interface Props extends ResultActions {
  asset: PickedAsset;
}

export const AssetSheet = ({ asset, ...actions }: Props) => (
  <ResultSheet {...actions}>
    <EntityHeader {...asset} placeholder={AssetPlaceholder} />
  </ResultSheet>
);
