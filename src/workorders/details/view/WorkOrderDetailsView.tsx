/*
 * Stacks the cards of a work order from its status down to its costs. It keeps no state: the data,
 * the busy flag and the callbacks come in as props and are spread into the cards, which take what
 * they need. Attachments are parted by kind, pictures into the strip here and files into a row of
 * `LinkedEntitiesCard`.
 */
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import type { IWorkOrderStatus } from "#/data/schema.generated";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { baseUnit } from "#/theme/Dimensions";
import { splitAttachments } from "#/ui/attachments/splitAttachments";
import { DescriptionBlock } from "#/ui/details/DescriptionBlock";
import { formatCustomFieldValue } from "#/ui/entities/detailsSections";
import { SectionRow } from "#/ui/rows/SectionRow";
import type { DetailsLinks } from "#/workorders/details/useDetailsLinks";
import { DetailsImageStrip } from "#/workorders/details/view/DetailsImageStrip";
import { KeyFieldsCard } from "#/workorders/details/view/KeyFieldsCard";
import { LinkedEntitiesCard } from "#/workorders/details/view/LinkedEntitiesCard";
import { WorkOrderCostsSection } from "#/workorders/details/view/WorkOrderCostsSection";
import { WorkOrderProcedureSummary } from "#/workorders/details/view/WorkOrderProcedureSummary";
import { DetailsSection } from "#/workorders/details/view/DetailsSection";
import type { DetailedWorkOrder } from "#/workorders/shared/data/details/useWorkOrderDetailsQuery";
import { WorkOrderStatusButtons } from "#/workorders/shared/status/WorkOrderStatusButtons";

/**
 * Extends the links, so the result of `useDetailsLinks` can be spread into the props as a whole.
 */
interface WorkOrderDetailsViewProps extends DetailsLinks {
  workOrder: DetailedWorkOrder;
  isOffline: boolean;
  statusIsUpdating: boolean;
  onChangeStatus: (status: IWorkOrderStatus) => void;
  /**
   * Called from the costs card when no time is logged yet and the device is online.
   * `onToggleExpenditureSheet` is its counterpart for other costs.
   */
  onToggleTimeSheet: () => void;
  onToggleExpenditureSheet: () => void;
  /** For the height of all that stands above the procedure. Browsers don't report when only its position changes. */
  onLayoutAboveProcedure: (event: LayoutChangeEvent) => void;
}

/** A work order as a column of cards. */
export function WorkOrderDetailsView(props: WorkOrderDetailsViewProps) {
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const { workOrder } = props;
  const { status, description, form, customFieldValues } = workOrder;
  const { images } = splitAttachments(workOrder.attachments);

  // The inner view is the one that gets measured, and its height ends where the procedure starts.
  // A card added above the procedure has to go inside it, or the reported height falls short. The
  // description card appears for pictures or text, and passes children instead of `actions`, so no
  // lines are drawn in it. Custom fields with an empty value give no row, and if none has a value,
  // their card is gone too.
  return (
    <View style={styles.column}>
      <View onLayout={props.onLayoutAboveProcedure}>
        {workOrder.canChangeStatus && (
          <WorkOrderStatusButtons
            currentStatus={status}
            statusVariant={workOrder.statusVariant}
            isUpdating={props.statusIsUpdating}
            onChangeStatus={props.onChangeStatus}
          />
        )}
        <KeyFieldsCard {...props} />
        {(images.length > 0 || !!description?.text) && (
          <DetailsSection innerStyle={styles.described}>
            {images.length > 0 && <DetailsImageStrip imageAttachments={images} />}
            <DescriptionBlock description={description} />
          </DetailsSection>
        )}
      </View>
      {form && <WorkOrderProcedureSummary procedure={form} status={status} onPress={props.onGoToProcedure} />}
      <DetailsSection
        actions={customFieldValues.map(
          (field) =>
            field.value && (
              <SectionRow
                key={field.id}
                label={field.label}
                content={formatCustomFieldValue(field, dateFormatLocale)}
                contentAccent
              />
            ),
        )}
      />
      <LinkedEntitiesCard {...props} />
      <WorkOrderCostsSection {...props} />
    </View>
  );
}

/**
 * The picture strip has its own vertical padding switched off, so `described` provides the space
 * above and below it.
 */
const styles = StyleSheet.create({
  column: { paddingBottom: 3 * baseUnit },
  described: { paddingVertical: baseUnit },
});
