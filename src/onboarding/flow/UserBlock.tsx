import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { getFullName } from "#/i18n/names";
import { formatPrettyPhoneNumber } from "#/i18n/phoneNumbers";
import type { MaybeAuthUser } from "#/session/AuthUserContext";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { Spacer } from "#/ui/containers/Spacer";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

const SIZE = 96;

/** Who is signed in: somebody with two accounts must see which one this is. */
export function UserBlock({ user }: { user: MaybeAuthUser["user"] | undefined }) {
  const { t } = useTranslation();
  const credential = user?.phoneNumber ? formatPrettyPhoneNumber(user.phoneNumber) : user?.email;

  return (
    <View style={styles.block}>
      {user ? (
        <UserAvatar src={user.img} size={SIZE} />
      ) : (
        <View style={styles.placeholder}>
          <Loader size="large" color={Colors.white} />
        </View>
      )}
      <Spacer.Small />
      <ThemedText color="textDefault" size="Big" weight="SemiBold" textAlign="center">
        {user ? getFullName(user) : t("loading")}
      </ThemedText>
      {!!credential && (
        <ThemedText color="textSupporting" size="Medium" textAlign="center">
          {credential}
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", gap: baseUnit / 2, marginBottom: 2 * baseUnit },
  placeholder: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    justifyContent: "center",
    backgroundColor: Colors.mediumGray,
  },
});
