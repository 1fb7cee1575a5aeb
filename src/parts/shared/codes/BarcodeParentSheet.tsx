import { useTexts } from "#/i18n/entityLabels";
import { getAssetDetails } from "#/layouts/assets";
import { getPartDetails } from "#/layouts/parts";
import type { BarcodeSheetArguments } from "#/layouts/props/barcodes";
import { getCreateWorkOrderWithAsset, getCreateWorkOrderWithPart } from "#/layouts/workOrders";
import { AssetSheet } from "#/parts/scanner/results/AssetSheet";
import { PartSkuSheet } from "#/parts/scanner/results/PartSkuSheet";
import { useOrganizationPermissions } from "#/session/organizationPermissions";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentLayout } from "#/platform/navigation/types";

interface Props extends BarcodeSheetArguments {
  /** The screen that opened the scanner: what the person chooses opens on it. */
  componentId: string;
}

/** The asset or part that carries the scanned code, and the ways to its details and to a new work order. */
export function BarcodeParentSheet({ componentId, barcodeParent: owner, dismissScanner, ...sheet }: Props) {
  const { t, labels } = useTexts();
  const { workOrders } = useOrganizationPermissions();
  const open = (layout: ComponentLayout) =>
    void dismissScanner().then(() => navigation.push(componentId, layout));

  if (!owner) return null;
  if (owner.__typename === "Asset") {
    return (
      <AssetSheet
        asset={owner}
        primary={{
          text: t("qrCode.newWorkOrderFromAsset", labels),
          onPress: workOrders?.create
            ? () => open(getCreateWorkOrderWithAsset(owner, componentId))
            : undefined,
        }}
        secondary={{
          text: t("qrCode.seeAssetDetails", labels),
          onPress: () => open(getAssetDetails(owner.id)),
        }}
      />
    );
  }
  return (
    <PartSkuSheet
      {...sheet}
      parts={owner.parts?.data ?? []}
      getActions={(part) => ({
        primary: {
          text: t("qrCode.newWorkOrderWithPart", labels),
          onPress: workOrders?.create ? () => open(getCreateWorkOrderWithPart(part, componentId)) : undefined,
        },
        secondary: { text: t("qrCode.seePartDetails", labels), onPress: () => open(getPartDetails(part.id)) },
      })}
    />
  );
}
