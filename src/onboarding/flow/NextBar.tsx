import { BottomActionBar } from "#/auth/shared/BottomActionBar";
import { useTranslation } from "#/i18n/i18n";

interface Props {
  percentageComplete: number;
  disabled?: boolean;
  onPress: () => void;
}

/** "Next" at the foot of a step. */
export function NextBar(props: Props) {
  const { t } = useTranslation();
  return <BottomActionBar text={t("actions.next")} {...props} />;
}
