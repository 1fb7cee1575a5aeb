import { StyleSheet, View } from "react-native";
import { MAX_COLUMN_WIDTH } from "#/auth/shared/columnWidth";
import { DEFAULT_ORG_LOGO } from "#/config/constants";
import type { InviteLinkData } from "#/data/storage/appValues";
import { Trans } from "#/i18n/Trans";
import { baseUnit } from "#/theme/Dimensions";
import { Thumbnail } from "#/ui/avatars/Thumbnail";
import { ThemedText } from "#/ui/text/ThemedText";

export function InvitationWelcome({ invitation }: { invitation: InviteLinkData }) {
  const { orgName } = invitation;
  const organizationLogo = "orgLogo" in invitation ? invitation.orgLogo : DEFAULT_ORG_LOGO;
  const creatorName = "creatorName" in invitation ? invitation.creatorName : "";
  return (
    <View style={styles.welcome}>
      <Thumbnail thumbnail={organizationLogo} size={128} shadow />
      <ThemedText role="heading" color="textEmphasis2" size="VeryHuge" weight="SemiBold" textAlign="center">
        {`Join ${orgName}`}
      </ThemedText>
      {!!creatorName && (
        <ThemedText color="textDefault" size="Normal" lineHeightMultiple={1.5} textAlign="center">
          <Trans
            i18nKey="signIn::welcomeToJoinOrg"
            components={{
              creator: <ThemedText weight="Medium">{creatorName}</ThemedText>,
              organization: <ThemedText weight="Medium">{orgName}</ThemedText>,
            }}
          />
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  welcome: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    width: "100%",
    maxWidth: MAX_COLUMN_WIDTH,
    padding: 3 * baseUnit,
    gap: 3 * baseUnit,
  },
});
