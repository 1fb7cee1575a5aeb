import type { ReactNode } from "react";
import { useTranslation } from "#/i18n/i18n";
import { Clipboard } from "#/platform/device/clipboard";
import { useActions } from "#/ui/sheets/useActions";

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

/** Offers to copy a text, and further actions, on a long press. */
export function LongPressActions({ getTextToCopy, getExtraActions, children }: Props): ReactNode {
  const { t } = useTranslation();
  const showActions = useActions();

  const onLongPress = () =>
    showActions([
      { text: t("actions.copyToClipboard"), onPress: () => Clipboard.setString(getTextToCopy()) },
      ...(getExtraActions?.() ?? []).map(({ label, ...action }) => ({ ...action, text: label })),
    ]);
  return children({ onLongPress });
}
