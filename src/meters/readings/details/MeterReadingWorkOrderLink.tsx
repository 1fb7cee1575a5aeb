import { useEntityLabels } from "#/i18n/entityLabels";
import type { IMeterReadingWorkOrderLinkFragment } from "#/meters/readings/MeterReadingWorkOrderLinkFragment.generated";
import { PressableText } from "#/platform/controls/PressableText";
import { Colors } from "#/theme/Colors";

interface Props {
  link: IMeterReadingWorkOrderLinkFragment;
  onPress: (workOrderId: number) => void;
}

/** A link within a sentence. A work order that the person may not see is only named. */
export function MeterReadingWorkOrderLink({ link: { id, seqId, workOrder }, onPress }: Props) {
  const labels = useEntityLabels();
  if (!workOrder) return seqId ? `${labels.workOrder} #${seqId}` : `a ${labels.workOrder}`;
  return (
    <PressableText role="link" style={{ color: Colors.textEmphasis }} onPress={() => onPress(id)}>
      {`#${workOrder.seqId} - ${workOrder.title}`}
    </PressableText>
  );
}
