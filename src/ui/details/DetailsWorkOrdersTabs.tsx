import type { ReactNode } from "react";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { TabSwitcher } from "#/ui/details/TabSwitcher";

interface Props {
  currentTabIndex: number;
  onTabChange: (index: number) => void;
  /** The content of the current tab. */
  children?: ReactNode;
}

/** An entity's details and the work orders that concern it. */
export function DetailsWorkOrdersTabs({ currentTabIndex, onTabChange, children }: Props) {
  const { t } = useTranslation();
  const { workOrders } = useEntityLabels();
  return (
    <>
      <TabSwitcher
        tabs={[{ title: t("titles.details") }, { title: workOrders }]}
        currentTabIndex={currentTabIndex}
        onTabChange={onTabChange}
      />
      {children}
    </>
  );
}
