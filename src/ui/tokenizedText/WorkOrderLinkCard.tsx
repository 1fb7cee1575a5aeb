import { use } from "react";
import { Image, StyleSheet, Text } from "react-native";
import { resizePicture } from "#/config/imageUrls";
import type { IWorkOrderAccessWithPreviewFragment } from "#/data/fragments/WorkOrderAccessWithPreview.generated";
import { IWorkOrderStatus, IWorkOrderStatusVariant } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getWorkOrderDetails } from "#/layouts/workOrders";
import { PressableText } from "#/platform/controls/PressableText";
import { WorkOrderPlaceholder } from "#/ui/illustrations/placeholders";
import { NavigationContext } from "#/ui/navigation/NavigationContext";

const PICTURE_SIZE = 16;

const statusKeys = {
  [IWorkOrderStatus.Open]: "workOrders::status.open",
  [IWorkOrderStatus.OnHold]: "workOrders::status.onHold",
  [IWorkOrderStatus.InProgress]: "workOrders::status.inProgress",
  [IWorkOrderStatus.Done]: "workOrders::status.done",
  [IWorkOrderStatusVariant.Canceled]: "workOrders::status.canceled",
  [IWorkOrderStatusVariant.Skipped]: "workOrders::status.skipped",
} as const;

interface Props {
  workOrderAccess?: IWorkOrderAccessWithPreviewFragment | null;
}

/** A work order's name in the middle of a text. If the reader is allowed to see the work order, a tap opens it. */
export function WorkOrderLinkCard({ workOrderAccess }: Props) {
  const { t, labels } = useTexts();
  const { pushInCurrentScreen } = use(NavigationContext);
  const workOrder = workOrderAccess?.workOrder;
  if (!workOrder)
    return (
      <Text style={styles.underlined}>
        {workOrderAccess?.canAccessOrganization
          ? `${labels.workOrder} #${workOrderAccess.seqId}`
          : `${labels.workOrder} Not Found`}
      </Text>
    );

  const { id, seqId, title, status, statusVariant, thumbnail } = workOrder;
  const shownTitle = title.length > 55 ? `${title.slice(0, 45)}…` : title;
  const uri = thumbnail?.resizableUrl && resizePicture(thumbnail.resizableUrl, PICTURE_SIZE);
  return (
    <PressableText role="link" onPress={() => void pushInCurrentScreen?.(getWorkOrderDetails(id))}>
      {uri ? (
        <Image source={{ uri, cache: "force-cache" }} style={styles.picture} />
      ) : (
        <WorkOrderPlaceholder size={PICTURE_SIZE} />
      )}{" "}
      <Text style={styles.underlined}>
        {labels.workOrder} #{seqId} ({t(statusKeys[statusVariant ?? status])}): {shownTitle}
      </Text>
    </PressableText>
  );
}

const styles = StyleSheet.create({
  underlined: { textDecorationLine: "underline" },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: PICTURE_SIZE / 2 },
});
