import type { ReactNode } from "react";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import type { DetailedAsset } from "#/equipment/shared/details/useAssetDetailsQuery";
import { getGenderContextForEntityLabel, useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { navigation } from "#/platform/navigation/navigation";
import { DetailsWithTabs } from "#/ui/entities/DetailsWithTabs";
import { WorkOrderHistoryList } from "#/workorders/shared/rows/WorkOrderHistoryList";

interface Props {
  componentId: string;
  entity: Pick<DetailedAsset, "name" | "workOrders">;
  tutorial: "assetDetailsTutorial" | "locationTutorial";
  onRefetch: () => Promise<unknown>;
  onFetchMoreWorkOrders?: FetchMore;
  children: ReactNode;
}

/** The details of an asset or a location, and its work orders. */
export function EquipmentTabs({
  componentId,
  entity,
  tutorial,
  onRefetch,
  onFetchMoreWorkOrders,
  children,
}: Props) {
  const { t, i18n } = useTranslation();
  const labels = useEntityLabels();
  const history = (
    <WorkOrderHistoryList
      title={t("mostRecentFirst", { context: getGenderContextForEntityLabel(i18n, "workOrder") })}
      workOrders={entity.workOrders?.data}
      onFetchMore={onFetchMoreWorkOrders}
      onGoToWorkOrder={(id) => void navigation.push(componentId, getWorkOrderDetails(id))}
    />
  );
  return (
    <DetailsWithTabs
      title={entity.name}
      otherTabs={[{ title: labels.workOrders, content: history }]}
      banner={<DemoModeBannerContainer componentId={componentId} tutorial={tutorial} />}
      onRefetch={onRefetch}
    >
      {children}
    </DetailsWithTabs>
  );
}
