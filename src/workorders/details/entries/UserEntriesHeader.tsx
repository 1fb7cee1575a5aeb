import { StyleSheet, View } from "react-native";
import type { PickedUser } from "#/data/pickedEntities";
import { getFullName } from "#/i18n/names";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  user: Omit<PickedUser, "__typename">;
  avatarSize: number;
  figure?: string;
  detail?: string;
}

/** Whose entries these are, and what they come to. */
export const UserEntriesHeader = ({ user, avatarSize, figure, detail }: Props) => (
  <View style={styles.header}>
    <UserAvatar src={user.img} size={avatarSize} />
    <ThemedText role="heading" color="textDefault" size="Large" weight="Medium">
      {getFullName(user)}
    </ThemedText>
    {!!figure && (
      <ThemedText color="textDefault" size="Huge" weight="Medium">
        {figure}
      </ThemedText>
    )}
    {!!detail && (
      <ThemedText color="textSupporting" size="Normal">
        {detail}
      </ThemedText>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: {
    alignItems: "center",
    gap: baseUnit,
    padding: 2 * baseUnit,
    borderBottomWidth: baseUnit,
    borderColor: Colors.backgroundShadeLegacy,
    backgroundColor: Colors.backgroundDefault,
  },
});
