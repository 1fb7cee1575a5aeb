/*
 * Labels a work order as repeating; `LinkedEntitiesCard` puts it among the pills when there is a
 * recurrence.
 */
import { useTranslation } from "#/i18n/i18n";
import { Colors } from "#/theme/Colors";
import { InProgressIcon } from "#/ui/icons/states";
import { LabelBadge } from "#/workorders/shared/rows/LabelBadge";

export function RepeatsBadge() {
  const { t } = useTranslation();
  return <LabelBadge label={t("workOrders::repeats")} icon={InProgressIcon} color={Colors.accent} />;
}
