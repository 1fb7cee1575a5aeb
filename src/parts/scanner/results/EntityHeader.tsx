import { StyleSheet, View } from "react-native";
import { getPlaceName } from "#/data/pickedEntities";
import { useTranslation } from "#/i18n/i18n";
import type { PickedPart } from "#/layouts/props/entities";
import { baseUnit } from "#/theme/Dimensions";
import { Thumbnail, type ThumbnailProps } from "#/ui/avatars/Thumbnail";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props extends Pick<ThumbnailProps, "thumbnail" | "placeholder"> {
  name: string;
  location?: PickedPart["location"];
  /** In place of the location. */
  subtitle?: string;
}

export function EntityHeader({ name, location, subtitle, thumbnail, placeholder }: Props) {
  const { t } = useTranslation();
  const below = subtitle ?? (location && t("qrCode.atLocation", { location: getPlaceName(location) }));
  return (
    <View style={styles.column}>
      <Thumbnail thumbnail={thumbnail} placeholder={placeholder} size={100} />
      <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold" textAlign="center">
        {name}
      </ThemedText>
      {!!below && (
        <ThemedText color="textSupporting" size="Normal" textAlign="center">
          {below}
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: "center", gap: baseUnit } });
