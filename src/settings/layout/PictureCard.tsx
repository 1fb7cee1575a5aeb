import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Spacer } from "#/ui/containers/Spacer";
import { Touchable } from "#/ui/controls/Touchable";
import { EditPencilIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  img?: string | null;
  name: string;
  subText?: string;
  onEdit?: () => void;
  children?: ReactNode;
}

const PICTURE_SIZE = 120;

/** A card for a person or an organization, whose picture overlaps the top edge. */
export const PictureCard = ({ img, name, subText, onEdit, children }: Props) => (
  <View style={styles.card}>
    <UserAvatar src={img} size={PICTURE_SIZE} styles={styles.picture} />
    <Touchable style={styles.name} onPress={onEdit}>
      <ThemedText color="textDefault" size="Big" weight="Medium" numberOfLines={1} style={styles.nameText}>
        {name}
      </ThemedText>
      {onEdit && <EditPencilIcon size={18} fill={Colors.accent} />}
    </Touchable>
    {subText !== undefined && (
      <ThemedText color="textSupporting" size="Small" textAlign="center">
        {subText}
      </ThemedText>
    )}
    <Spacer />
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    margin: 2 * baseUnit,
    marginTop: PICTURE_SIZE / 2,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.borderSubtle,
    backgroundColor: Colors.backgroundDefault,
  },
  picture: { alignSelf: "center", marginTop: -PICTURE_SIZE / 2, backgroundColor: Colors.backgroundDefault },
  name: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: baseUnit,
    minHeight: 5.5 * baseUnit,
    paddingHorizontal: 2 * baseUnit,
  },
  nameText: { flexShrink: 1 },
});
