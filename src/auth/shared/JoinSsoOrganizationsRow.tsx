import { useState } from "react";
import { JoinSsoOrganizationsSheet } from "#/auth/saml/JoinSsoOrganizationsSheet";
import { useChosenOrganizations } from "#/auth/saml/useChosenOrganizations";
import type { IdpContext } from "#/auth/shared/useIdp";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { showErrorAlert } from "#/data/errors/showErrorAlert";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { Colors } from "#/theme/Colors";
import { useSubmission } from "#/ui/hooks/useSubmission";
import { OrganizationIcon } from "#/ui/icons/settings";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";

interface Props {
  idpContext: Pick<IdpContext, "possibleOrganizations" | "joinSamlOrganizations">;
}

/** Lets a person join further organizations of the identity provider that signed them in. */
export function JoinSsoOrganizationsRow({ idpContext }: Props) {
  const { possibleOrganizations, joinSamlOrganizations } = idpContext;
  const { t } = useTranslation();
  const { organizationsToJoin, changeOrganization } = useChosenOrganizations(possibleOrganizations);
  const [isShown, setShown] = useState(false);
  const { submit } = useSubmission();

  async function join() {
    try {
      await joinSamlOrganizations(organizationsToJoin);
    } catch (error) {
      showErrorAlert(logErrorAndGetMessage(error, "JoinSsoOrganizationsRow::join"));
    }
  }

  function confirm() {
    setShown(false);
    if (organizationsToJoin.length === 0) return;
    const names = organizationsToJoin.map(({ name }) => name).join("\n");
    showAlert(t("account-settings::joinOrganizations"), `${t("account-settings::youWillJoin")}\n${names}`, [
      { text: t("actions.cancel"), style: "cancel" },
      { text: t("actions.ok"), onPress: () => void submit(join) },
    ]);
  }

  return (
    <>
      <ActionSectionRow
        text={t("account-settings::joinSSOOrganizations")}
        SvgIcon={OrganizationIcon}
        color={Colors.accent}
        backgroundColor={Colors.accentTint}
        onPress={() => setShown(true)}
      />
      <JoinSsoOrganizationsSheet
        organizationsToJoin={organizationsToJoin}
        possibleOrganizations={possibleOrganizations}
        show={isShown}
        onClose={confirm}
        onPressOrganization={changeOrganization}
      />
    </>
  );
}
