import { useTranslation } from "#/i18n/i18n";
import { AddAnotherIcon } from "#/ui/icons/AddAnotherIcon";
import { ActionSectionRow } from "#/ui/rows/ActionSectionRow";

interface Props {
  label?: string;
  onPress: () => void;
}

export function AddAnotherRow({ label, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <ActionSectionRow
      leftContent={<AddAnotherIcon />}
      text={label ?? t("actions.addAnother")}
      textMaxLines={2}
      chevron={null}
      onPress={onPress}
    />
  );
}
