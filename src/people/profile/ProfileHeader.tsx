import { StyleSheet, View } from "react-native";
import { getFullName } from "#/i18n/names";
import type { Profile } from "#/people/profile/data/Profile";
import { TeamBadgeList } from "#/people/teams/TeamBadgeList";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { ThemedText } from "#/ui/text/ThemedText";

export const ProfileHeader = ({ user }: { user: Profile }) => (
  <View style={styles.header}>
    <UserAvatar src={user.img} size={110} />
    <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold" textAlign="center">
      {getFullName(user)}
    </ThemedText>
    {user.teams.length > 0 && <TeamBadgeList teams={user.teams} showAtMost={5} isCentered />}
  </View>
);

const styles = StyleSheet.create({
  header: {
    alignItems: "center",
    gap: 1.5 * baseUnit,
    padding: 2 * baseUnit,
    backgroundColor: Colors.backgroundDefault,
  },
});
