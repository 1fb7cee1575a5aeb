import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { LogoutIcon } from "#/ui/icons/settings";
import { ActionSectionRow, type ActionSectionRowProps } from "#/ui/rows/ActionSectionRow";

export function SignOutRow(props: ActionSectionRowProps) {
  const { t } = useTranslation();
  return (
    <ActionSectionRow
      danger
      icon={LogoutIcon}
      backgroundColor={Colors.dangerTint}
      text={t("actions.signOut")}
      textMaxLines={2}
      chevron={null}
      {...props}
    />
  );
}
