import { type ReactNode, useEffect } from "react";
import { StyleSheet } from "react-native";
import { useToastState } from "#/data/store/toast";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { useMemoizedCallback } from "#/platform/runtime/useMemoizedCallback";
import { useAnnouncement } from "#/ui/hooks/useAnnouncement";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  showToasts?: boolean;
  children?: ReactNode;
}

/** Shows the message of `showToast` over its content, for two seconds or until it is tapped. */
export function ToastContainer({ showToasts = true, children }: Props) {
  const { toast, showToast } = useToastState();
  const { message } = toast;
  const clear = useMemoizedCallback(() => showToast({ message: undefined }));

  useAnnouncement(showToasts ? message : undefined);
  useEffect(() => {
    if (!message) return undefined;
    const timer = setTimeout(clear, 2000);
    return () => clearTimeout(timer);
  }, [message, clear]);

  return (
    <>
      {children}
      {showToasts && !!message && (
        <Touchable onPress={clear} role="status" activeOpacity={0.8} style={styles.toast}>
          <ThemedText color="textInverted" size="Normal" textAlign="center">
            {message}
          </ThemedText>
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: "absolute",
    top: 10,
    left: 20,
    right: 20,
    zIndex: 1,
    padding: 2 * baseUnit,
    borderRadius,
    backgroundColor: ColorsTransparent.darkGray(0.9),
  },
});
