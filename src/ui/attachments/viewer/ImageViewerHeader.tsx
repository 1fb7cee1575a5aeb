import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

export type SaveState = "SAVING" | "SAVED" | undefined;

interface Props {
  /** "2 / 3"; absent for a single picture. */
  position?: string;
  saveState: SaveState;
  /** Absent if the picture can't be saved on this device. */
  onSave?: () => void;
  onClose: () => void;
}

const HeaderText = ({ children }: { children: string }) => (
  <ThemedText color="textInverted" size="Normal">
    {children}
  </ThemedText>
);

/** Lies over the top of the picture. */
export function ImageViewerHeader({ position, saveState, onSave, onClose }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View role="status" style={[styles.part, styles.left, saveState && styles.status]}>
        {saveState === "SAVED" && <HeaderText>Saved ✔</HeaderText>}
        {saveState === "SAVING" && (
          <>
            <HeaderText>Saving</HeaderText>
            <Loader size="small" color={Colors.white} />
          </>
        )}
        {saveState === undefined && onSave && (
          <Touchable style={styles.action} onPress={onSave}>
            <HeaderText>{t("actions.save")}</HeaderText>
          </Touchable>
        )}
      </View>
      <View style={[styles.part, styles.middle]}>{position && <HeaderText>{position}</HeaderText>}</View>
      <View style={[styles.part, styles.right]}>
        <Touchable style={styles.action} onPress={onClose}>
          <HeaderText>{t("actions.close")}</HeaderText>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: "absolute",
    top: 0,
    right: 0,
    left: 0,
    flexDirection: "row",
    backgroundColor: `${Colors.black}BB`,
  },
  part: {
    flexDirection: "row",
    alignItems: "center",
    gap: baseUnit,
    minHeight: 6 * baseUnit,
    paddingHorizontal: baseUnit / 2,
  },
  left: { flex: 1, justifyContent: "flex-start" },
  // As far from the edge as the button's text was.
  status: { paddingLeft: 1.5 * baseUnit },
  middle: { justifyContent: "center" },
  right: { flex: 1, justifyContent: "flex-end" },
  action: { minWidth: 44, minHeight: 44, justifyContent: "center", paddingHorizontal: baseUnit },
});
