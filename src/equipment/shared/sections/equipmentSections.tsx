import { ZL_PAGINATION_LIMIT } from "#/data/graphql/pagination";
import { toPickedTeam } from "#/data/pickedEntities";
import { SubEntitiesSection } from "#/equipment/shared/sections/SubEntitiesSection";
import type { DetailedAsset } from "#/equipment/shared/data/useAssetDetailsQuery";
import type { DetailedLocation } from "#/equipment/shared/data/useLocationDetailsQuery";
import {
  type EquipmentKind,
  equipmentLayouts,
  useCanCreateChild,
  useHasSubEntities,
} from "#/equipment/shared/equipmentKinds";
import type { TreeRow } from "#/equipment/shared/lists/TreeList";
import { useEntityLabels, useTexts } from "#/i18n/entityLabels";
import { ObjectCount } from "#/i18n/i18n";
import { getDetailsAssigneeList, getDetailsVendorList } from "#/layouts/details";
import type { ComponentLayout } from "#/platform/navigation/types";
import { Spacer } from "#/ui/containers/Spacer";
import { EmptyChildrenDetails } from "#/ui/details/EmptyChildrenDetails";
import { LinkedNamesRow } from "#/ui/entities/detailsSections";
import { AssigneesSectionRow } from "#/ui/rows/AssigneesSectionRow";
import { SectionRow } from "#/ui/rows/SectionRow";

/* The sections that the details of assets and of locations share. One without content draws nothing. */

export type Open = (layout: ComponentLayout) => void;

interface Props {
  kind: EquipmentKind;
  entity: DetailedAsset | DetailedLocation;
  onOpen: Open;
}

/** A cached page grows when something is created on this device. This shows as many rows as the service would send. */
export function firstRows<Row>(page: { data: readonly Row[] } | null | undefined): Row[] {
  return (page?.data ?? []).slice(0, ZL_PAGINATION_LIMIT.MINUSCULE);
}

export function TeamsInCharge({ kind, entity: { teams }, onOpen }: Props) {
  const { t, labels } = useTexts();
  if (teams.length === 0) return null;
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
  if (entity.childrenCount)
    return (
      <SubEntitiesSection
        type={kind}
        entities={firstRows<TreeRow>(entity.children)}
        entitiesCount={entity.childrenCount}
        onOpen={onOpen}
        onSeeAll={() => onOpen(equipmentLayouts[kind].children(entity.id))}
        onQuickCreate={onCreate}
      />
    );
  return (
    <>
      <Spacer.BackgroundShade />
      <EmptyChildrenDetails type={kind} onCreate={onCreate} />
    </>
  );
}

export function MetersPartsAndVendors({ kind, entity, onOpen }: Props) {
  const labels = useEntityLabels();
  const vendors = entity.vendors?.data ?? [];
  const layouts = equipmentLayouts[kind];
  return (
    <>
      <LinkedNamesRow
        label={labels.meters}
        entities={entity.meters?.data}
        count={entity.metersCount}
        onPress={() => onOpen(layouts.meters(entity.id))}
      />
      <LinkedNamesRow
        label={labels.parts}
        entities={entity.parts?.data}
        count={entity.partsCount}
        onPress={() => onOpen(layouts.parts(entity.id))}
      />
      <LinkedNamesRow
        label={labels.vendors}
        entities={vendors}
        onPress={() => onOpen(getDetailsVendorList({ vendors }))}
      />
    </>
  );
}

export function Parent({ kind, entity: { parent }, label, onOpen }: Props & { label: string }) {
  if (!parent) return null;
  return (
    <>
      <Spacer.BackgroundShade />
      <SectionRow
        label={label}
        content={parent.name}
        contentAccent
        onPress={() => onOpen(equipmentLayouts[kind].details(parent.id))}
      />
    </>
  );
}
