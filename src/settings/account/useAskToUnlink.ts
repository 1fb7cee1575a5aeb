/*
 * Returns a function that asks for confirmation and, on OK, unlinks the account and signs the
 * person out.
 */
import { logout } from "#/auth/shared/session/logout";
import type { IdpContext } from "#/auth/shared/useIdp";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** Whoever unlinks their account from the identity provider is signed out. */
export function useAskToUnlink({ unlinkAccount }: IdpContext) {
  const { t } = useTranslation();
  const { submit } = useSubmission();

  // The order matters: the sign-out follows only a successful unlink, so after a failure the
  // person stays signed in.
  async function unlink() {
    const run = await runSingleMutation(unlinkAccount());
    if (run.success) await logout("EditProfile-SamlUnlink", { isAutomatic: true });
  }

  // Calling the hook shows nothing yet; the alert appears when the returned function is called.
  return () =>
    showAlert(
      t("users-profile::alerts.unlinkAccount"),
      t("users-profile::alerts.unlinkAccountTest"),
      [
        { text: t("actions.cancel"), style: "cancel" },
        { text: t("actions.ok"), onPress: () => void submit(unlink) },
      ],
      { canBeLeft: true },
    );
}
