import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderRadius } from "#/theme/Dimensions";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { Touchable } from "#/ui/controls/Touchable";
import { RemoveButtonIconGray } from "#/ui/icons/actions";
import { ProcedurePlaceholder } from "#/ui/illustrations/placeholders";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  title: string;
  stepsCount: number;
  onPress?: () => void;
  onDetach?: () => void;
}

export function ProcedureCard({ title, stepsCount, onPress, onDetach }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <Touchable style={styles.content} onPress={onPress}>
        <Thumbnail placeholder={ProcedurePlaceholder} size={48} />
        <View style={styles.texts}>
          <ThemedText color="textDefault" size="Normal" weight="Medium" numberOfLines={1}>
            {title}
          </ThemedText>
          <ThemedText color="textSupporting" size="Small">
            {t("procedures::countStep", { count: stepsCount })}
          </ThemedText>
        </View>
      </Touchable>
      {onDetach && (
        <Touchable aria-label={`${t("actions.remove")} ${title}`} style={styles.remove} onPress={onDetach}>
          <RemoveButtonIconGray />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    borderRadius,
    backgroundColor: Colors.backgroundDefault,
  },
  content: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 1.5 * baseUnit,
    padding: 1.5 * baseUnit,
  },
  texts: { flex: 1, gap: 2 },
  remove: { justifyContent: "center", paddingHorizontal: 2 * baseUnit },
});
