/*
 * Shows the square-cornered question of size and state for two picture inputs: without a picture,
 * with one, and read-only. Both kinds sit inside one `ActionSheetProvider`. The change handler
 * does nothing, so the gallery never passes a newly chosen picture back as `src`.
 */
import { StyleSheet, View } from "react-native";
import { Example } from "#/ui/gallery/Example";
import { samplePictures } from "#/ui/gallery/samplePictures";
import { PictureInput } from "#/ui/pictures/PictureInput";
import { RoundPictureInput } from "#/ui/pictures/RoundPictureInput";
import { ActionSheetProvider } from "#/ui/sheets/ActionSheetProvider";

const nothing = () => {};
/**
 * The first sample is 1280 by 960, so it is wider than it is high and shows how an input fits a
 * picture that isn't square. It is a data address and loads without a network.
 */
const src = samplePictures[0].resizableUrl;

export function PicturesGallery() {
  return (
    <ActionSheetProvider>
      <Example title="PictureInput" padded>
        <View style={styles.line}>
          <PictureInput type="USER" size={96} onChange={nothing} />
          <PictureInput type="USER" size={96} color="blue" text="Add your photo" onChange={nothing} />
          <PictureInput type="USER" size={64} src={src} onChange={nothing} />
          <PictureInput type="USER" size={64} src={src} readonly onChange={nothing} />
        </View>
      </Example>
      <Example title="RoundPictureInput" padded>
        <View style={styles.line}>
          <RoundPictureInput type="ORGANIZATION" size={128} onChange={nothing} />
          <RoundPictureInput type="ORGANIZATION" size={128} src={src} onChange={nothing} />
          <RoundPictureInput type="ORGANIZATION" size={56} src={src} readonly onChange={nothing} />
        </View>
      </Example>
    </ActionSheetProvider>
  );
}

/**
 * Aligning to the top keeps inputs of different sizes level at their upper edge instead of
 * stretching them to the tallest.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-start", gap: 24 },
});
