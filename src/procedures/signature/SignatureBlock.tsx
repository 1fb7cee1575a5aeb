/*
 * Lets somebody sign with a finger and turns the strokes into a picture file for the caller.
 * Touches become strokes in useDrawing, SignaturePad shows them, and save() writes the drawing to
 * a file, hands it to onSignature and then dismisses the screen. The measured layout of the pad
 * sets both the size of the picture and the scale given to useDrawing, so the two have to come
 * from the same frame. On small windows the whole block is laid out a quarter turn round, and the
 * saved picture's sides are swapped to match.
 */
import type Svg from "react-native-svg";
import { type ReactNode, useRef, useState } from "react";
import { StyleSheet, View, useWindowDimensions } from "react-native";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import type { LocalFile } from "#/data/upload/LocalFile";
import { useTranslation } from "#/i18n/i18n";
import { saveDrawing } from "#/platform/media/saveDrawing";
import { SignaturePad } from "#/procedures/signature/SignaturePad";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { useDrawing } from "#/ui/attachments/editor/useDrawing";
import { Button } from "#/ui/controls/Button";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { ThemedText } from "#/ui/text/ThemedText";

/** The longer side of the saved picture, in pixels. */
const MAX_SIDE = 500;

interface Props {
  onSignature: (signature: LocalFile) => void;
  onDismiss: () => Promise<unknown>;
}

export function SignatureBlock({ onSignature, onDismiss }: Props) {
  const { t } = useTranslation();
  const window = useWindowDimensions();
  // One short side is enough: a window of 390 by 844 is sideways whichever way the phone is held,
  // while 820 by 1180 gets the upright column.
  const isSideways = window.width <= 600 || window.height <= 600;
  const svg = useRef<Svg>(null);
  const { submit } = useSubmission();
  // The 1 by 1 start stands until the first onLayout and keeps the division for the scale away
  // from zero.
  const [layout, setLayout] = useState({ width: 1, height: 1 });
  // The frame that the strokes belong to. It follows the layout only while nothing is drawn, since
  // a new scale would no longer fit strokes already made.
  const [pad, setPad] = useState(layout);
  // The longer side becomes 500 and the other keeps its proportion: a pad of 250 by 600 gives a
  // scale of 0.833 and a size of 208 by 500.
  const scale = MAX_SIDE / Math.max(pad.width, pad.height);
  const size = { width: Math.round(pad.width * scale), height: Math.round(pad.height * scale) };
  const { strokes, handlers, clear } = useDrawing({ color: Colors.black, scale });
  const dirty = strokes.length > 0;
  // The phone may be turned as it is handed back: what was signed keeps its frame.
  if (!dirty && pad !== layout) setPad(layout);

  async function save() {
    if (!svg.current) return;
    const uri = await saveDrawing({ ...size, strokes, svg: svg.current, isTurned: isSideways }).catch(
      (error) => showErrorAlert(logErrorAndGetMessage(error, "SignatureBlock::RotateImage")),
    );
    // Without a file the screen stays open with its strokes, so the user can press save again.
    if (!uri) return;
    // The file is handed over before the screen goes. For a turned picture the sides change
    // places: a size of 208 by 500 is reported as 500 wide and 208 high.
    onSignature({
      uri,
      name: `signature-app-${Date.now()}.png`,
      type: "image/png",
      ...(isSideways ? { width: size.height, height: size.width } : size),
    });
    await onDismiss();
  }

  const prompt = (
    <ThemedText
      color="textDefault"
      size="Medium"
      textAlign={isSideways ? "center" : undefined}
      maxFontSizeMultiplier={1.5}
    >
      {t("procedures-details::signatureBlock.signBelow")}
    </ThemedText>
  );
  // The first button closes the screen while the pad is empty and clears the pad once there are
  // strokes, so leaving with a drawing takes two presses.
  const buttons = (
    <View style={styles.buttons}>
      <Button
        btnStyle="lightTheme"
        text={t(dirty ? "actions.clear" : "actions.close")}
        onPress={dirty ? clear : () => void onDismiss()}
      />
      <Button text={t("actions.save")} disabled={!dirty} onPress={() => void submit(save)} />
    </View>
  );
  const signaturePad = (
    <SignaturePad
      {...size}
      ref={svg}
      strokes={strokes}
      handlers={handlers}
      onLayout={({ nativeEvent }) => nativeEvent.layout.width > 0 && setLayout(nativeEvent.layout)}
    />
  );

  if (!isSideways) {
    // In a window of 1180 by 820 the width is the smallest of 720, 1080 and 900, so 720, and the
    // pad below gets a fifth of that as its height, 144.
    const width = Math.min(window.height - 100, window.width - 100, 900);
    return (
      <View style={[styles.column, { width }]}>
        {prompt}
        <View style={{ height: Math.round(0.2 * width) }}>{signaturePad}</View>
        {buttons}
      </View>
    );
  }

  // A phone is signed along its long side.
  const length = Math.min(400, window.height - 80);
  return (
    <View style={styles.row}>
      <Turned width={30} height={length}>
        {prompt}
      </Turned>
      <View style={styles.sidewaysPad}>{signaturePad}</View>
      <Turned width={6 * baseUnit} height={length}>
        {buttons}
      </Turned>
    </View>
  );
}

/** Its content reads from the bottom up. */
const Turned = ({ width, height, children }: { width: number; height: number; children: ReactNode }) => (
  <View style={[styles.turnedPlace, { width, height }]}>
    <View style={[styles.turned, { width: height, height: width }]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: "center", justifyContent: "center", gap: 2 * baseUnit },
  row: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: baseUnit,
    paddingHorizontal: 2 * baseUnit,
    paddingVertical: 40,
  },
  sidewaysPad: { flex: 1, alignSelf: "stretch", maxWidth: 300 },
  buttons: { flexDirection: "row", gap: baseUnit },
  turnedPlace: { alignItems: "center", justifyContent: "center" },
  turned: { justifyContent: "center", transform: [{ rotate: "270deg" }] },
});
