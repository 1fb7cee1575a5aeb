import { StyleSheet, View } from "react-native";
import { ClickableUserList, type ClickableUserListProps } from "#/auth/workstation/ClickableUserList";
import { LanguageButton } from "#/auth/workstation/LanguageButton";
import { WorkstationPicture } from "#/auth/workstation/pictures/WorkstationPicture";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props extends ClickableUserListProps {
  organizationName: string;
  organizationLogo: string | null;
}

/** The start page of a shared device: everybody who can sign in on it. */
export const WorkstationUserList = ({ organizationName, organizationLogo, ...list }: Props) => (
  <ClickableUserList {...list} header={<Header name={organizationName} logo={organizationLogo} />} />
);

function Header({ name, logo }: { name: string; logo: string | null }) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      {logo ? (
        <UserAvatar src={logo} size={LOGO_SIZE} transparentBackground />
      ) : (
        <WorkstationPicture height={LOGO_SIZE} />
      )}
      <View style={styles.language}>
        <LanguageButton />
      </View>
      <ThemedText role="heading" color="textDefault" size="Huge" weight="Medium" textAlign="center">
        {name}
      </ThemedText>
      <ThemedText color="textSupporting" size="Normal" textAlign="center">
        {t("workstationMode::workstationMode")}
      </ThemedText>
    </View>
  );
}

const LOGO_SIZE = 128;
const styles = StyleSheet.create({
  header: { alignItems: "center", gap: baseUnit, padding: 2 * baseUnit },
  language: {
    position: "absolute",
    top: 2 * baseUnit,
    right: 2 * baseUnit,
    height: LOGO_SIZE,
    justifyContent: "center",
  },
});
