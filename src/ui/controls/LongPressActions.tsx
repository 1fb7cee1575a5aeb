import type { ReactNode } from "react";
import { useTranslation } from "#/i18n/i18n";
import { Clipboard } from "#/platform/device/clipboard";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

interface LongPressAction {
  label: string;
  onPress: () => void;
  isDestructive?: boolean;
}

interface Props {
  getTextToCopy: () => string;
  getExtraActions?: () => LongPressAction[];
  children: (handlers: { onLongPress: () => void }) => ReactNode;
}

/** Offers to copy a text, and more, when something is pressed long. */
export function LongPressActions({ getTextToCopy, getExtraActions, children }: Props): ReactNode {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();

  function onLongPress() {
    const actions: LongPressAction[] = [
      { label: t("common::actions.copyToClipboard"), onPress: () => Clipboard.setString(getTextToCopy()) },
      ...(getExtraActions?.() ?? []),
    ];
    const destructiveButtonIndex = actions.findLastIndex(({ isDestructive }) => isDestructive);
    showActionSheetWithOptions(
      {
        options: [...actions.map(({ label }) => label), t("common::actions.cancel")],
        cancelButtonIndex: actions.length,
        ...(destructiveButtonIndex >= 0 && { destructiveButtonIndex }),
      },
      (index) => actions[index]?.onPress(),
    );
  }

  return children({ onLongPress });
}
