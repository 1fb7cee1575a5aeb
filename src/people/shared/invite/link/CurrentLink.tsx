import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { getDaysLeft } from "#/people/shared/invite/link/expiry";
import type { IInviteLinkFragment } from "#/people/shared/invite/InviteLinkFragment.generated";
import { getOrgReadableRole } from "#/people/shared/roles";
import { PressableText } from "#/platform/controls/PressableText";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Spacer } from "#/ui/containers/Spacer";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  link: IInviteLinkFragment;
  onDeactivate: () => void;
}

export function CurrentLink({ link: { url, expiresAt, canArchive, ...link }, onDeactivate }: Props) {
  const { t, i18n } = useTranslation();
  const count = useAtThisMoment((now) => (expiresAt ? getDaysLeft(expiresAt, now.getTime()) : Infinity));
  const role = getOrgReadableRole(i18n, link.role);

  function describe() {
    if (!expiresAt) return t("users-list::inviteNeverExpires", { role });
    return count > 0 ? t("users-list::inviteExpires", { role, count }) : t("users-list::inviteExpired");
  }

  return (
    <>
      <View style={styles.box}>
        <ThemedText selectable color="textDefault" size="Normal">
          {url}
        </ThemedText>
      </View>
      <Spacer />
      <ThemedText color="textDefault" size="Medium" lineHeightMultiple={1.5}>
        {describe()}
        {canArchive && (
          <>
            {` ${t("users-list::inviteLinkChange")} `}
            <PressableText role="button" style={styles.link} onPress={onDeactivate}>
              {t("users-list::inviteDeactivate")}
            </PressableText>
            {` ${t("users-list::inviteCreateNew")}`}
          </>
        )}
      </ThemedText>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: 1.5 * baseUnit,
    borderWidth: 1,
    borderRadius: baseUnit / 2,
    borderColor: Colors.borderDefault,
  },
  link: { color: Colors.textEmphasis },
});
