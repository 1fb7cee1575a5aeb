import { useState } from "react";
import { useTranslation } from "#/i18n/i18n";
import { logger } from "#/outside/logger";
import { showAlert } from "#/platform/controls/showAlert";
import { askPermission, getAll, getPermissionStatus } from "#/platform/device/addressBook";
import type { PhoneContact } from "#/platform/device/PhoneContact";
import { useDidMount } from "#/ui/hooks/useDidMount";

/** Reads the contacts that have a phone number when the screen opens, after asking for permission if necessary. */
export function usePhoneContacts() {
  const { t } = useTranslation();
  /** Undefined until the first attempt is over. */
  const [contacts, setContacts] = useState<PhoneContact[]>();

  async function read(): Promise<PhoneContact[] | undefined> {
    let status = await getPermissionStatus();
    if (status === "pristine")
      status = await askPermission({
        title: t("users-list::chooseContacts.contactsPermission"),
        message: t("users-list::chooseContacts.contextPermissionText"),
        buttonPositive: t("actions.ok"),
      });
    if (status === "granted") return (await getAll()).filter(({ phoneNumber }) => phoneNumber);
    // Android drops an alert that is shown while its permission dialog is still closing.
    setTimeout(() => {
      showAlert(
        t("users-profile::permissions.permissionDenied"),
        t("users-profile::permissions.permissionDeniedText"),
        [{ text: t("actions.ok") }],
      );
    }, 300);
    return undefined;
  }

  async function onFetchContacts() {
    const found = await read().catch((error) => logger.error(error, { from: "usePhoneContacts" }));
    setContacts((former) => found ?? former ?? []);
  }
  useDidMount(() => void onFetchContacts());

  return { contacts, onFetchContacts };
}
