import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { baseUnit } from "#/theme/Dimensions";
import { OfflineImage } from "#/ui/illustrations/noticeImages";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  title: string;
  children?: ReactNode;
}

/** The frame of the views about offline mode: a picture, a title, and whatever each has to say. */
export const OfflineSplashView = ({ title, children }: Props) => (
  <View style={styles.view}>
    <OfflineImage />
    <ThemedText role="heading" color="textDefault" size="Normal" textAlign="center" style={styles.title}>
      {title}
    </ThemedText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: "center", justifyContent: "center", padding: 2 * baseUnit },
  title: { marginTop: 2 * baseUnit, marginHorizontal: 4 * baseUnit },
});
