import { StyleSheet, View } from "react-native";
import { getNameAndPlace } from "#/data/pickedEntities";
import { useTexts } from "#/i18n/entityLabels";
import { getAssetDetails } from "#/layouts/assets";
import { getPartDetails } from "#/layouts/parts";
import type { CodeOwner } from "#/parts/shared/codes/getCodeOwner";
import { navigation } from "#/platform/navigation/navigation";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { Chevron } from "#/ui/rows/Chevron";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  componentId: string;
  owner: CodeOwner;
}

export function DuplicateCodeWarning({ componentId, owner }: Props) {
  const { t, labels } = useTexts();
  const isAsset = owner.__typename === "Asset";
  const entity = isAsset ? owner : owner.parts?.data[0];
  if (!entity) return null;
  const getDetails = isAsset ? getAssetDetails : getPartDetails;
  return (
    <View role="alert" style={styles.box}>
      <ThemedText color="error" size="Small">
        {t("qrCode.duplicateEntity", { entityName: getNameAndPlace(entity) })}
      </ThemedText>
      <Touchable
        role="link"
        hitSlop={12}
        style={styles.link}
        onPress={() => void navigation.push(componentId, getDetails(entity.id))}
      >
        <ThemedText color="textEmphasis" size="Small" weight="SemiBold">
          {t("qrCode.goToDuplicate", { entity: isAsset ? labels.asset : labels.part })}
        </ThemedText>
        <Chevron fill={Colors.accent} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: baseUnit, paddingHorizontal: 2 * baseUnit, paddingBottom: 1.5 * baseUnit },
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 4 },
});
