import { useTranslation } from "#/i18n/i18n";
import { TabSwitcher } from "#/ui/details/TabSwitcher";

export interface WorkOrderTabsProps {
  currentTabIndex: number;
  unreadCommentsCount: number;
  onTabChange: (index: number) => void;
}

export function WorkOrderTabs({ unreadCommentsCount, ...switcher }: WorkOrderTabsProps) {
  const { t } = useTranslation();
  const tabs = [{ title: t("titles.details") }, { title: t("titles.comments"), badge: unreadCommentsCount }];
  return <TabSwitcher {...switcher} tabs={tabs} />;
}
