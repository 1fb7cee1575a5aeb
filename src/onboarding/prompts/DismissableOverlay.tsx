/*
 * Centres a card with the caller's content in a scroll view, over a dimmed backdrop and inside a
 * wrapper that avoids the keyboard. A touchable that fills the scroll content is rendered before
 * the card, so the card lies above it and only taps around the card reach it. That touchable and
 * the close icon share `onClose`; nothing here hides the card, so the caller has to unmount it or
 * dismiss its screen.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { ColorsTransparent } from "#/theme/ColorsTransparent";
import { baseUnit } from "#/theme/Dimensions";
import { DropShadow } from "#/theme/DropShadow";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Touchable } from "#/ui/controls/Touchable";
import { CloseIconButton } from "#/ui/feedback/CloseIconButton";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";

interface Props {
  children: ReactNode;
  onClose: () => void;
}

/** A card on the dimmed screen, above the keyboard. A tap beside it closes it. */
export function DismissableOverlay({ children, onClose }: Props) {
  return (
    <View style={styles.backdrop}>
      <KeyboardAvoidingWrapper keyboardVerticalOffset={0}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.center}>
          <Touchable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
          <View style={styles.card}>
            <CloseIconButton containerStyle={styles.close} onPress={onClose} />
            {children}
          </View>
        </ScrollView>
      </KeyboardAvoidingWrapper>
    </View>
  );
}

/**
 * `flexGrow: 1` stretches the scroll content to at least the height of the scroll view. Without
 * it, a short card would leave little room around it to tap.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: ColorsTransparent.legacyDarkGray(0.4) },
  center: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: 3 * baseUnit },
  card: {
    ...DropShadow,
    width: "100%",
    maxWidth: 400,
    gap: 2 * baseUnit,
    padding: 3 * baseUnit,
    paddingTop: 2 * baseUnit,
    borderRadius: 1.5 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  close: { alignSelf: "flex-end" },
});
