import { useTranslation } from "#/i18n/i18n";
import { Clipboard } from "#/platform/device/clipboard";
import { openOrCopy } from "#/ui/links/openOrCopy";
import { useActions } from "#/ui/sheets/useActions";

/** Shows what can be done with a contact, with its text as the title. */
function useContactSheet() {
  const { t } = useTranslation();
  const showActions = useActions();
  return (contact: string, actions: [text: string, action: (contact: string) => void][]) =>
    showActions(
      [
        { text: t("common::actions.copyToClipboard"), onPress: () => Clipboard.setString(contact) },
        ...actions.map(([text, action]) => ({ text, onPress: () => action(contact) })),
      ],
      contact,
    );
}

export function useEmailActions() {
  const { t } = useTranslation();
  const showSheet = useContactSheet();

  const onOpenEmailApp = (email: string) =>
    void openOrCopy(`mailto:${email}`, email, [
      t("common::couldNotOpenMail"),
      t("common::emailCopiedToClipboard"),
    ]);

  return {
    onShowEmailOptions: (email: string) =>
      showSheet(email, [[t("common::actions.sendAnEmail"), onOpenEmailApp]]),
    onOpenEmailApp,
  };
}

export function usePhoneActions() {
  const { t } = useTranslation();
  const showSheet = useContactSheet();

  const onCallPhone = (phone: string) =>
    void openOrCopy(`tel:${phone}`, phone, [t("common::couldNotDial"), t("common::phoneCopiedToClipboard")]);

  const onSendText = (phone: string) =>
    void openOrCopy(`sms:${phone}`, phone, [
      t("common::couldNotSendSms"),
      t("common::phoneCopiedToClipboard"),
    ]);

  return {
    onShowPhoneOptions: (phone: string) =>
      showSheet(phone, [
        [t("common::actions.callPhone"), onCallPhone],
        [t("common::actions.sendText"), onSendText],
      ]),
    onCallPhone,
  };
}
