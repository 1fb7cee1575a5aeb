import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaContainer } from "#/ui/containers/SafeAreaContainer";
import { NAV_BAR_HEIGHT } from "#/ui/containers/screenHeights";
import { KeyboardAvoidingWrapper } from "#/ui/inputs/KeyboardAvoidingWrapper";

/** For a step that is a list: onboarding's top bar is drawn over the screen, and rows must not pass under it. */
export const BelowTopBar = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingWrapper>
    <SafeAreaContainer>
      <View style={styles.content}>{children}</View>
    </SafeAreaContainer>
  </KeyboardAvoidingWrapper>
);

const styles = StyleSheet.create({ content: { flex: 1, marginTop: NAV_BAR_HEIGHT } });
