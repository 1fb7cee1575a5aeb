import type { ReactNode } from "react";
import type { FetchMore } from "#/data/graphql/makeMoreFactory";
import type { PlacedEntity } from "#/data/pickedEntities";
import type { DetailedAsset } from "#/equipment/shared/data/useAssetDetailsQuery";
import { useEntityLabels } from "#/i18n/entityLabels";
import { DemoModeBannerContainer } from "#/onboarding/shared/DemoModeBannerContainer";
import { DetailsWithTabs } from "#/ui/entities/DetailsWithTabs";
import { WorkOrdersOfEntity } from "#/workorders/shared/rows/WorkOrdersOfEntity";

interface Props {
  componentId: string;
  entity: PlacedEntity & Pick<DetailedAsset, "workOrders">;
  tutorial: "assetDetailsTutorial" | "locationTutorial";
  onFetchMoreWorkOrders?: FetchMore;
  children: ReactNode;
}

/** The details of an asset or a location, and its work orders. */
export function EquipmentTabs({ componentId, entity, tutorial, onFetchMoreWorkOrders, children }: Props) {
  const labels = useEntityLabels();
  const history = (
    <WorkOrdersOfEntity componentId={componentId} entity={entity} onFetchMore={onFetchMoreWorkOrders} />
  );
  return (
    <DetailsWithTabs
      entity={entity}
      otherTabs={[{ title: labels.workOrders, content: history }]}
      banner={<DemoModeBannerContainer componentId={componentId} tutorial={tutorial} />}
    >
      {children}
    </DetailsWithTabs>
  );
}
