import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { MAX_COLUMN_WIDTH } from "#/auth/shared/columnWidth";
import { APP_NAME } from "#/config/constants";
import { useTranslation } from "#/i18n/i18n";
import { isAndroid, isIOS } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { DEFAULT_VERTICAL_OFFSET } from "#/ui/containers/screenHeights";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Touchable } from "#/ui/controls/Touchable";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  children: ReactNode;
  noHorizontalPadding?: boolean;
  /** Set while the page is being sent: the answer opens the next page, and later changes would be lost. */
  isLocked?: boolean;
  /** Adds the link to the support below the content. */
  onContactSupport?: () => void;
  /** Stays at the bottom edge and rises with the keyboard. */
  safeAreaView?: ReactNode;
}

/** The frame of the screens that come before the tabs: one centred column that stays above the keyboard. */
export function OnboardingScrollContainer({
  children,
  noHorizontalPadding = false,
  isLocked = false,
  onContactSupport,
  safeAreaView,
}: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingWrapper {...(isIOS && { keyboardVerticalOffset: 0 })}>
      <ScrollView
        style={styles.scrollView}
        contentContainerStyle={[
          styles.content,
          !noHorizontalPadding && styles.padding,
          !safeAreaView && { paddingBottom: bottom },
        ]}
      >
        {/* Without a view of its own, its fields would leave the window for a moment when it is locked, and lose the keyboard. */}
        <View collapsable={false} style={[styles.column, isLocked && styles.locked]}>
          {children}
          {onContactSupport && (
            <Touchable onPress={onContactSupport} hitSlop={13} style={styles.support}>
              <ThemedText color="textEmphasis" size="Medium" textAlign="center">
                {t("actions.contactName", { name: APP_NAME })}
              </ThemedText>
            </Touchable>
          )}
        </View>
      </ScrollView>
      {safeAreaView && <View style={[styles.bottom, { paddingBottom: bottom }]}>{safeAreaView}</View>}
    </KeyboardAvoidingWrapper>
  );
}

const styles = StyleSheet.create({
  scrollView: { flex: 1, backgroundColor: Colors.backgroundDefault },
  content: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingTop: isAndroid ? DEFAULT_VERTICAL_OFFSET : 0,
  },
  padding: { paddingHorizontal: 2 * baseUnit },
  column: { width: "100%", maxWidth: MAX_COLUMN_WIDTH },
  locked: { pointerEvents: "none" },
  bottom: { backgroundColor: Colors.backgroundDefault },
  support: { marginVertical: 4 * baseUnit },
});
