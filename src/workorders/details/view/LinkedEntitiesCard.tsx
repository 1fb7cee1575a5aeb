/*
 * Lists what hangs on the work order: place, asset, vendors, files, categories and schedule, with
 * a last row that leads to more information. The small render helpers give a falsy value where
 * there is nothing to show, and `DetailsSection` drops it. The last row has no condition, so this
 * card is not empty even for a bare work order. A link that is undefined leaves its row readable
 * but without a tap.
 */
import type { ReactNode } from "react";
import { describeDeletion2 } from "#/i18n/archiving";
import { describeParent } from "#/i18n/describeParent";
import { isWorkOrderOverdue } from "#/i18n/dueDates";
import { useTexts } from "#/i18n/entityLabels";
import { formatRecurrenceForActionRow2 } from "#/i18n/recurrence";
import { Colors } from "#/theme/Colors";
import { splitAttachments } from "#/ui/attachments/splitAttachments";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { EntityPickSectionRow } from "#/ui/rows/EntityPickSectionRow";
import { SectionRow } from "#/ui/rows/SectionRow";
import { ThemedText } from "#/ui/text/ThemedText";
import type { DetailsLinks } from "#/workorders/details/useDetailsLinks";
import { RepeatsBadge } from "#/workorders/details/view/RepeatsBadge";
import { useIsPriorityShown } from "#/workorders/shared/rows/useIsPriorityShown";
import { DetailsSection } from "#/workorders/details/view/DetailsSection";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { getDueDate } from "#/workorders/shared/rows/getDueDate";
import { LabelBadge } from "#/workorders/shared/rows/LabelBadge";
import { WorkOrderOverdueBadge } from "#/workorders/shared/rows/WorkOrderOverdueBadge";
import { WorkOrderPriorityBadge } from "#/workorders/shared/rows/WorkOrderPriorityBadge";

type Props = DetailsLinks & { workOrder: DetailedWorkOrder };

/**
 * An empty list gives false, not a row with a label and no names.
 */
const renderNames = (label: string, names: readonly string[], onPress?: () => void) =>
  names.length > 0 && <EntityPickSectionRow label={label} entities={names} onPress={onPress} />;

export function LinkedEntitiesCard({ workOrder, ...links }: Props) {
  const { t, i18n, labels } = useTexts();
  const { location, asset, vendors, recurrence, priority, status } = workOrder;
  // Pictures are left to the strip in `WorkOrderDetailsView`.
  const { files } = splitAttachments(workOrder.attachments);
  const dueDate = getDueDate(workOrder);
  const isOverdue = useAtThisMoment((now) => isWorkOrderOverdue(status, dueDate, now));
  const showsPriority = useIsPriorityShown(priority);
  // The order sets which pill is seen, since the row shows the first one and counts the rest.
  // Filtering has to come before the split, or a false entry could be taken for the first pill. An
  // overdue, repeating work order with two tags and no priority shown gives the overdue badge and
  // three others.
  const [firstPill, ...otherPills] = [
    isOverdue && <WorkOrderOverdueBadge key="overdue" />,
    showsPriority && <WorkOrderPriorityBadge key="priority" priority={priority} displayLong />,
    recurrence && <RepeatsBadge key="repeats" />,
    ...workOrder.tags.map(({ id, label }) => (
      <LabelBadge key={id} label={label} color={Colors.textEmphasis} />
    )),
  ].filter(Boolean);

  // Shared by location and asset. A missing place is passed back as it is and so leaves no row;
  // `note` is false for an asset that isn't archived.
  const renderPlace = (
    label: string,
    place: typeof location | typeof asset,
    onPress?: () => void,
    note?: ReactNode,
  ) =>
    place && (
      <SectionRow
        label={label}
        content={place.name}
        contentAccent
        onPress={onPress}
        subText={describeParent(t, place.parent)}
        helpText={note}
      />
    );
  // With four pills this is the first one followed by +3; a single pill has no counter. The tap on
  // the row leads to the full list.
  const pills = (
    <>
      {firstPill}
      {otherPills.length > 0 && (
        <ThemedText color="textEmphasis" size="Small" weight="Medium">{` +${otherPills.length}`}</ThemedText>
      )}
    </>
  );

  // The categories row hangs on `firstPill`: if that is undefined, there are no other pills
  // either.
  return (
    <DetailsSection
      actions={[
        renderPlace(labels.location, location, links.onGoToLocation),
        renderPlace(
          labels.asset,
          asset,
          links.onGoToAsset,
          // Its successor often has the same name.
          !!asset?.archivedAt && describeDeletion2(i18n, "asset", labels.asset),
        ),
        renderNames(
          labels.vendors,
          vendors.map(({ name }) => name),
          links.onGoToVendors,
        ),
        renderNames(
          t("attachments::files"),
          files.map(({ fileName }) => fileName ?? ""),
          links.onGoToFileAttachments,
        ),
        firstPill && (
          <SectionRow key="tags" label={labels.categories} content={pills} onPress={links.onGoToTags} />
        ),
        recurrence && (
          <SectionRow
            key="schedule"
            label={t("workOrders::schedule")}
            content={formatRecurrenceForActionRow2(i18n, recurrence, dueDate?.date)}
            contentAccent
            textContentMaxLines={2}
          />
        ),
        <SectionRow key="more" label={t("moreInfo")} labelFullWidth onPress={links.onGoToMoreInfo} />,
      ]}
    />
  );
}
