import { useTranslation } from "#/i18n/i18n";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";

export interface Action {
  text: string;
  onPress: () => void;
  isDestructive?: boolean;
}

/** So that an action can depend on a condition: `canEdit && { text, onPress }`. */
export type MaybeAction = Action | false | null | undefined;

export const getOfferedActions = (actions: readonly MaybeAction[]): Action[] =>
  actions.flatMap((action) => action || []);

/** Gives the function that offers actions in a sheet, followed by "Cancel". */
export function useActions() {
  const { t } = useTranslation();
  const { showActionSheetWithOptions } = useActionSheet();
  return (
    actions: readonly MaybeAction[],
    title?: string,
    cancelText: string = t("actions.cancel"),
  ): void => {
    const offered = getOfferedActions(actions);
    const destructive = offered.findIndex(({ isDestructive }) => isDestructive);
    showActionSheetWithOptions(
      {
        title,
        options: [...offered.map(({ text }) => text), cancelText],
        cancelButtonIndex: offered.length,
        destructiveButtonIndex: destructive < 0 ? undefined : destructive,
      },
      (index) => offered[index]?.onPress(),
    );
  };
}
