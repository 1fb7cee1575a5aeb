import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type Svg from "react-native-svg";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { useTranslation } from "#/i18n/i18n";
import { useLocalFileAddress } from "#/platform/files/localFiles";
import { drawIntoPicture } from "#/platform/media/drawIntoPicture";
import { navigation } from "#/platform/navigation/navigation";
import type { ComponentProps } from "#/platform/navigation/types";
import { updateWorkstationActivity } from "#/session/workstationActivity";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { DrawingSurface } from "#/ui/attachments/editor/DrawingSurface";
import { START_COLOR } from "#/ui/attachments/editor/palette";
import { PaletteBar } from "#/ui/attachments/editor/PaletteBar";
import { useDrawing } from "#/ui/attachments/editor/useDrawing";
import { usePictureSize } from "#/ui/attachments/usePictureSize";
import { Touchable } from "#/ui/controls/Touchable";
import { Loader } from "#/ui/feedback/Loader";
import { useLayout } from "#/ui/hooks/useLayout";
import { useWillUnmount } from "#/ui/hooks/useWillUnmount";
import { UndoIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props extends ComponentProps {
  uri: string;
  /** Called with true after "Done". It may be called again when the screen closes: only the first call counts. */
  onClose: (success: boolean) => void;
}

export function PhotoEditor({ componentId, uri, onClose }: Props) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const { onLayout, ...room } = useLayout();
  const address = useLocalFileAddress(uri);
  const size = usePictureSize(address);
  const svg = useRef<Svg>(null);
  const [color, setColor] = useState(START_COLOR);
  const [isSaving, setSaving] = useState(false);

  const scale = size ? Math.min(room.width / size.width, room.height / size.height) : 0;
  const { strokes, undo, handlers } = useDrawing({ color, scale: scale > 0 ? 1 / scale : 0 });

  // If anything other than "Done" closes the screen, the picture stays as it was.
  useWillUnmount(() => onClose(false));

  function finish() {
    onClose(true);
    void navigation.dismissModal(componentId);
  }

  // If this device can't show the picture, nobody can draw on it: it is accepted as it is.
  const skip = useEffectEvent(finish);
  const isUnreadable = size === null;
  useEffect(() => {
    if (isUnreadable) skip();
  }, [isUnreadable]);

  async function save() {
    if (size && svg.current && strokes.length > 0) {
      setSaving(true);
      try {
        await drawIntoPicture({ uri, ...size, strokes, svg: svg.current });
      } catch (error) {
        setSaving(false);
        showErrorAlert(logErrorAndGetMessage(error, "PhotoEditor::save"));
        return;
      }
    }
    finish();
  }

  return (
    <View
      // Other screens get this from their wrapper. Without it, a shared device would sign out whoever draws for long.
      onPointerDownCapture={updateWorkstationActivity}
      onTouchStart={updateWorkstationActivity}
      style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}
    >
      <View style={styles.header}>
        <Touchable style={styles.action} onPress={() => void navigation.dismissModal(componentId)}>
          <ThemedText color="textInverted" size="Normal">
            {t("actions.cancel")}
          </ThemedText>
        </Touchable>
        <Touchable
          aria-label="Undo"
          disabled={strokes.length === 0 || isSaving}
          style={[styles.action, strokes.length === 0 && styles.disabled]}
          onPress={undo}
        >
          <UndoIcon fill={Colors.white} />
        </Touchable>
        <Touchable
          aria-label={t("actions.done")}
          aria-busy={isSaving}
          disabled={isSaving}
          style={styles.action}
          onPress={() => void save()}
        >
          {isSaving ? (
            <Loader size="small" color={Colors.white} />
          ) : (
            <ThemedText color="textInverted" size="Normal" weight="SemiBold">
              {t("actions.done")}
            </ThemedText>
          )}
        </Touchable>
      </View>
      <View style={styles.room} onLayout={onLayout}>
        {address !== undefined && size && scale > 0 ? (
          <DrawingSurface
            ref={svg}
            address={address}
            {...size}
            scale={scale}
            strokes={strokes}
            handlers={isSaving ? {} : handlers}
          />
        ) : (
          <Loader color={Colors.white} />
        )}
      </View>
      <PaletteBar color={color} onPick={setColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  action: {
    minWidth: 64,
    minHeight: 6 * baseUnit,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 2 * baseUnit,
  },
  disabled: { opacity: 0.4 },
  // Android takes a stroke that begins at the window's edge for "Back", and closes the drawing.
  room: { flex: 1, alignItems: "center", justifyContent: "center", marginHorizontal: 4 * baseUnit },
});
