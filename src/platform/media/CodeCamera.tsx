import { type BarcodeScanningResult, Camera, CameraView } from "expo-camera";
import { useEffect, useEffectEvent, useState } from "react";
import { PermissionsAndroid, type Rationale, StyleSheet } from "react-native";
import { isAndroid } from "#/platform/device/device";
import { visitPicker } from "#/platform/device/pickerVisits";

export interface CodeRead {
  /** What the code says. */
  data: string;
  /** Its kind, as the reader names it. */
  type: string;
  /** In points from the top left of the camera's view. */
  corners: { x: number; y: number }[];
}

export type CameraFailure = "refused" | "unavailable";

export interface CodeCameraProps {
  /** Why the app asks, where Android wants that said. */
  rationale: Rationale;
  /** Called again and again while a code is in sight, up to 500 ms apart. Without it the camera only shows. */
  onRead?: (read: CodeRead) => void;
  onFailure: (failure: CameraFailure) => void;
}

async function askForCamera(rationale: Rationale): Promise<boolean> {
  if (!isAndroid) return (await Camera.requestCameraPermissionsAsync()).granted;
  const answer = await visitPicker(() => PermissionsAndroid.request("android.permission.CAMERA", rationale));
  return answer === "granted";
}

function getCorners({ bounds: { origin, size } }: BarcodeScanningResult): CodeRead["corners"] {
  const { x, y } = origin;
  return [
    { x, y: y + size.height },
    { x, y },
    { x: x + size.width, y },
    { x: x + size.width, y: y + size.height },
  ];
}

/** The back camera's picture over all of its parent, and the codes in it. */
export function CodeCamera({ rationale, onRead, onFailure }: CodeCameraProps) {
  const [isAllowed, setAllowed] = useState(false);
  const ask = useEffectEvent(() =>
    askForCamera(rationale).then(
      (isGranted) => (isGranted ? setAllowed(true) : onFailure("refused")),
      () => onFailure("unavailable"),
    ),
  );
  useEffect(() => void ask(), []);

  if (!isAllowed) return null;
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      flash="auto"
      mute
      onMountError={() => onFailure("unavailable")}
      // Given even without `onRead`: Android would set the camera up anew whenever it comes or goes.
      onBarcodeScanned={(result) => {
        const { type, raw, data } = result;
        // Where Android understands a code, such as a web address, `data` is only what it would display.
        if (type && type !== "unknown") onRead?.({ type, data: raw || data, corners: getCorners(result) });
      }}
    />
  );
}
