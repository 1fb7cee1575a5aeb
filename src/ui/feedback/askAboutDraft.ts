import { i18n } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { type AlertButton, showAlert } from "#/platform/controls/showAlert";
import { isAndroid } from "#/platform/device/device";

/** Asks whether to go on with an unfinished draft or to discard it. `tag` names the form in the analytics event. */
export function askAboutDraft(tag: string, question: string, onDiscard: () => void): void {
  function answer(discard: boolean) {
    Analytics.trackEvent(`${tag}::DraftDismissAlert`, { discard });
    if (discard) onDiscard();
  }
  const buttons: AlertButton[] = [
    { text: i18n.t("actions.continueDraft"), onPress: () => answer(false) },
    { text: i18n.t("actions.discard"), style: "destructive", onPress: () => answer(true) },
  ];
  showAlert("", question, isAndroid ? buttons.toReversed() : buttons);
}
