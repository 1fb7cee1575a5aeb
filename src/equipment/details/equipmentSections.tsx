import { Fragment } from "react";
import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { toPickedTeam } from "#/data/pickedEntities";
import { SubEntitiesSection } from "#/equipment/shared/details/SubEntitiesSection";
import type { DetailedAsset } from "#/equipment/shared/details/useAssetDetailsQuery";
import type { DetailedLocation } from "#/equipment/shared/details/useLocationDetailsQuery";
import { type EquipmentKind, useCanCreateChild, useHasSubEntities } from "#/equipment/shared/equipmentKinds";
import type { TreeRow } from "#/equipment/shared/lists/TreeList";
import { useEntityLabels } from "#/i18n/entityLabels";
import { ObjectCount, useTranslation } from "#/i18n/i18n";
import {
  getAssetDetails,
  getAssetDetailsChildren,
  getAssetDetailsMeters,
  getAssetDetailsParts,
} from "#/layouts/assets";
import { getDetailsAssigneeList, getDetailsVendorList } from "#/layouts/details";
import {
  getLocationDetails,
  getLocationDetailsChildren,
  getLocationDetailsMeters,
  getLocationDetailsParts,
} from "#/layouts/locations";
import type { ComponentLayout } from "#/platform/navigation/types";
import { Spacer } from "#/ui/containers/Spacer";
import { EmptyChildrenDetails } from "#/ui/details/EmptyChildrenDetails";
import { AssigneesSectionRow } from "#/ui/rows/AssigneesSectionRow";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";

/* What the details of assets and of locations have alike. Each section draws nothing where it has nothing. */

export type Open = (layout: ComponentLayout) => void;

interface Props {
  kind: EquipmentKind;
  entity: DetailedAsset | DetailedLocation;
  onOpen: Open;
}

const layouts = {
  asset: {
    details: getAssetDetails,
    children: getAssetDetailsChildren,
    meters: getAssetDetailsMeters,
    parts: getAssetDetailsParts,
  },
  location: {
    details: getLocationDetails,
    children: getLocationDetailsChildren,
    meters: getLocationDetailsMeters,
    parts: getLocationDetailsParts,
  },
};

/** What was added on the device lengthens the page that the service sent. */
export function firstRows<Row>(page: { data?: readonly Row[] | null } | null | undefined): Row[] {
  return (page?.data ?? []).slice(0, ZL_PAGINATION_LIMIT.MINUSCULE);
}

export function TeamsInCharge({ kind, entity: { teams }, onOpen }: Props) {
  const { t } = useTranslation();
  const labels = useEntityLabels();
  if (!teams?.length) return null;
  const words = { ...labels, count: ObjectCount.MULTIPLE };
  const title = kind === "asset" ? t("teams::inCharge", words) : t("teamInCharge", words);
  return (
    <>
      <Spacer.BackgroundShade />
      <AssigneesSectionRow
        label={t(kind === "asset" ? "assets::details.teamInCharge" : "teamInCharge", {
          ...labels,
          count: teams.length,
        })}
        assignees={teams.map(toPickedTeam)}
        onPress={() => onOpen(getDetailsAssigneeList({ teams, title, hideHeadersIfSingle: true }))}
      />
    </>
  );
}

export function Children({ kind, entity, onOpen, onQuickCreate }: Props & { onQuickCreate: () => void }) {
  const hasSubEntities = useHasSubEntities();
  const onCreate = useCanCreateChild(kind) && entity.canEdit ? onQuickCreate : undefined;
  if (entity.parentId || !(entity.childrenCount || hasSubEntities)) return null;
  return (
    <>
      <Spacer.BackgroundShade />
      {entity.childrenCount ? (
        <SubEntitiesSection
          type={kind}
          entities={firstRows<TreeRow>(entity.children)}
          entitiesCount={entity.childrenCount}
          onGoToDetails={(id) => onOpen(layouts[kind].details(id))}
          onSeeAll={() => onOpen(layouts[kind].children(entity.id))}
          onQuickCreate={onCreate}
        />
      ) : (
        <EmptyChildrenDetails
          type={kind}
          onCreate={onCreate}
          showTopBorder={false}
          showBottomBorder={false}
        />
      )}
    </>
  );
}

export function MetersPartsAndVendors({ kind, entity, onOpen }: Props) {
  const labels = useEntityLabels();
  const vendors = entity.vendors?.data ?? [];
  const rows = [
    {
      label: labels.meters,
      named: entity.meters?.data,
      count: entity.metersCount,
      getLayout: () => layouts[kind].meters(entity.id),
    },
    {
      label: labels.parts,
      named: entity.parts?.data,
      count: entity.partsCount,
      getLayout: () => layouts[kind].parts(entity.id),
    },
    { label: labels.vendors, named: vendors, getLayout: () => getDetailsVendorList({ vendors }) },
  ];
  return rows.map(
    ({ label, named, count, getLayout }) =>
      !!named?.length && (
        <Fragment key={label}>
          <Spacer.BackgroundShade />
          <EntityPickSectionRow
            label={label}
            entities={named.map(({ name }) => name)}
            entityCount={count}
            onPress={() => onOpen(getLayout())}
          />
        </Fragment>
      ),
  );
}
