import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Banner, type BannerRecord } from "#/ui/feedback/Banner";

interface Props {
  banner?: BannerRecord | null;
  children?: ReactNode;
}

/** Shows the banner over the top of the content, which stays where it is unless the banner makes room. */
const Container = ({ banner, children }: Props) => (
  <View style={styles.container}>
    <View style={[styles.above, !banner?.makesRoom && styles.over]}>
      <Banner banner={banner} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1 },
  // Always: Android would take the content out of the window to bring it below, and its field would lose the keyboard.
  above: { zIndex: 1 },
  over: { position: "absolute", top: 0, left: 0, right: 0 },
});

export const BannerContainer = Object.assign(Container, {
  Banner,
  /** Closes by itself. */
  makeSuccess: (message: string): BannerRecord => ({ message, type: "SUCCESS", autoCloseDelay: 1500 }),
  /** Stays until it is closed or replaced. */
  makeError: (message: string): BannerRecord => ({ message, type: "ERROR", closeable: true }),
  /** Stays unless a delay (in milliseconds) is given. */
  makeInfo: (message: string, delay?: number): BannerRecord => ({
    message,
    type: "INFO",
    autoCloseDelay: delay,
  }),
  makeWarning: (message: string): BannerRecord => ({ message, type: "WARNING" }),
});
