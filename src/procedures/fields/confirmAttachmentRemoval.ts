import { i18n } from "#/i18n/i18n";
import { showAlert } from "#/platform/controls/showAlert";

export const confirmAttachmentRemoval = (onRemove: () => void): void =>
  showAlert(i18n.t("titles.confirm"), i18n.t("attachments::prompts.removeAttachment"), [
    { text: i18n.t("actions.cancel"), style: "cancel" },
    { text: i18n.t("actions.remove"), style: "destructive", onPress: onRemove },
  ]);
