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
    <View style={!banner?.makesRoom && styles.over}>
      <Banner banner={banner} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1 },
  over: { position: "absolute", zIndex: 1, top: 0, left: 0, right: 0 },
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
