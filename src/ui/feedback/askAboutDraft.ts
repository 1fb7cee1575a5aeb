import { i18n } from "#/i18n/i18n";
import { Analytics } from "#/outside/Analytics";
import { type AlertButton, showAlert } from "#/platform/controls/showAlert";
import { isAndroid } from "#/platform/device/device";

interface Options {
  question?: string;
  /** Names the form in the analytics event. */
  tag?: string;
  /** For forms that don't show their draft by themselves. */
  onContinue?: () => void;
}

/** Asks whether to go on with an unfinished draft or to discard it. */
export function askAboutDraft(
  onDiscard: () => void,
  { question = i18n.t("unfinishedDraft"), tag, onContinue }: Options = {},
): void {
  function answer(discard: boolean) {
    if (tag) Analytics.trackEvent(`${tag}::DraftDismissAlert`, { discard });
    if (discard) onDiscard();
    else onContinue?.();
  }
  const buttons: AlertButton[] = [
    { text: i18n.t("actions.continueDraft"), onPress: () => answer(false) },
    { text: i18n.t("actions.discard"), style: "destructive", onPress: () => answer(true) },
  ];
  showAlert("", question, isAndroid ? buttons.toReversed() : buttons);
}
