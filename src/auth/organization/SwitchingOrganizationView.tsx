import { StyleSheet } from "react-native";
import { CenteredColumn } from "#/auth/organization/CenteredColumn";
import { ChevronSpinner } from "#/auth/organization/ChevronSpinner";
import { useTranslation } from "#/i18n/i18n";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** Absent until the switch has taken too long. */
  onCancel?: () => void;
}

export function SwitchingOrganizationView({ onCancel }: Props) {
  const { t } = useTranslation();
  return (
    <CenteredColumn>
      <ChevronSpinner />
      <ThemedText role="status" color="textDefault" size="Normal" textAlign="center">
        {`${t("organization-settings::actions.switchingOrganization")}…`}
      </ThemedText>
      {onCancel && (
        <Touchable onPress={onCancel} style={styles.cancel}>
          <ThemedText color="textEmphasis" size="Normal" textAlign="center">
            {t("organization-settings::actions.switchCancel")}
          </ThemedText>
        </Touchable>
      )}
    </CenteredColumn>
  );
}

const styles = StyleSheet.create({ cancel: { minHeight: 44, justifyContent: "center" } });
