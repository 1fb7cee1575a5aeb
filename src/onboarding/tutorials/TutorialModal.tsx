import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { PropsOf } from "#/layouts/screens";
import { BulletPoints } from "#/onboarding/tutorials/BulletPoints";
import { useExistingBulletPoints } from "#/onboarding/tutorials/useExistingBulletPoints";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Button } from "#/ui/controls/Button";
import { ThemedText } from "#/ui/text/ThemedText";

/** Explains a feature before its first use. */
export function TutorialModal(props: PropsOf<"modals.tutorial">) {
  const { componentId, icon: Icon, title, callToAction = "", onAction } = props;
  const { top, bottom } = useSafeAreaInsets();
  const bulletPoints = useExistingBulletPoints(props);
  return (
    <ScrollView
      style={styles.background}
      contentContainerStyle={[styles.content, { paddingTop: top, paddingBottom: bottom }]}
    >
      <View style={styles.column}>
        <View style={styles.icon}>
          <Icon />
        </View>
        <ThemedText
          role="heading"
          color="textInverted"
          size="Big"
          weight="SemiBold"
          textAlign="center"
          style={styles.title}
        >
          {title}
        </ThemedText>
        <BulletPoints bulletPoints={bulletPoints} titleColor="textInverted" textColor="textInverted" />
        <Button
          btnStyle="lightOnDarkTheme"
          isFlex={false}
          style={styles.button}
          text={callToAction}
          onPress={async () => {
            await navigation.dismissModal(componentId);
            onAction?.();
          }}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, backgroundColor: Colors.accent },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  column: { width: "100%", maxWidth: 60 * baseUnit, padding: 3 * baseUnit },
  /** The pictures are made for white pages. */
  icon: {
    alignSelf: "center",
    padding: 2 * baseUnit,
    borderRadius: 2 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
  button: { alignSelf: "center", minWidth: 20 * baseUnit },
  title: { marginVertical: 3 * baseUnit },
});
