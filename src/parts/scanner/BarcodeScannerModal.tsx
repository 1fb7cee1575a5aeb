import type { ScreenProps } from "#/layouts/screens";
import { BarcodeCameraView } from "#/parts/scanner/BarcodeCameraView";
import { useBarcodeScanner } from "#/parts/scanner/useBarcodeScanner";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";

type Props = ScreenProps["modals.barcodescanner"] & Pick<ComponentProps, "componentId">;

/** Reads a code with the camera, and hands it to whoever opened the scanner. */
export function BarcodeScannerModal({ componentId, onBarcodeRead }: Props) {
  const dismissScanner = () => navigation.dismissModal(componentId);
  const scanner = useBarcodeScanner((read) => onBarcodeRead({ ...read, dismissScanner }));
  return <BarcodeCameraView {...scanner} onCancel={() => void dismissScanner()} />;
}
