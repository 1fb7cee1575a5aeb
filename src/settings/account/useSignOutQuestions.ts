/*
 * Supplies two functions that each show an alert, one before unlinking and one before a plain
 * sign-out. Both end in `logout`, but the first gets there only through a successful mutation.
 */
import { logout } from "#/auth/shared/session/logout";
import type { IdpContext } from "#/auth/shared/useIdp";
import { runSingleMutation } from "#/data/graphql/runSingleMutation";
import { useTranslation } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";
import { useSubmission } from "#/ui/hooks/useSubmission";

/** Two ways to sign out, each after a question: plainly, or by unlinking the account from the identity provider. */
export function useSignOutQuestions({ unlinkAccount }: IdpContext) {
  const { t } = useTranslation();
  const { submit } = useSubmission();
  // Shared by both alerts. `as const` keeps the style's type at the literal "cancel" instead of a
  // general string.
  const cancel = { text: t("actions.cancel"), style: "cancel" } as const;

  async function unlink() {
    const run = await runSingleMutation(unlinkAccount());
    // If unlinking fails, the session is left as it is.
    if (run.success) await logout("EditProfile-SamlUnlink");
  }

  return {
    askToUnlink: () =>
      showAlert(t("users-profile::alerts.unlinkAccount"), t("users-profile::alerts.unlinkAccountTest"), [
        cancel,
        { text: t("actions.ok"), onPress: () => void submit(unlink) },
      ]),
    askToSignOut: () =>
      showAlert("", t("users-profile::alerts.signOutQuestion"), [
        cancel,
        {
          text: t("users-profile::alerts.signOutConfirm"),
          style: "destructive",
          // No mutation comes first here, so `logout` is called directly and not through `submit`.
          onPress: () => void logout("ProfileSettingsContainer"),
        },
      ]),
  };
}
