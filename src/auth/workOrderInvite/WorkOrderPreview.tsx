import { StyleSheet, View } from "react-native";
import { IWorkOrderStatus } from "#/data/schema.generated";
import { useEntityLabels } from "#/i18n/entityLabels";
import { useTranslation } from "#/i18n/i18n";
import type { WorkOrderSnapshot } from "#/layouts/props/auth";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { Button } from "#/ui/controls/Button";
import { AttachmentsStrip } from "#/ui/details/AttachmentsStrip";
import { TabSwitcher } from "#/ui/details/TabSwitcher";
import { ClockIcon } from "#/ui/icons/actions";
import { SectionRow } from "#/ui/rows/SectionRow";
import { WorkOrderStatusButtons } from "#/workorders/shared/status/WorkOrderStatusButtons";
import { WorkOrderDetailsHeader } from "#/workorders/shared/WorkOrderDetailsHeader";

interface Props {
  snapshot: WorkOrderSnapshot;
  onTouch: () => void;
}

export function WorkOrderPreview({ snapshot, onTouch }: Props) {
  const { t } = useTranslation();
  const { parts } = useEntityLabels();
  const { title, status, attachments = [] } = snapshot;
  const tabs = [{ title: t("titles.details") }, { title: t("titles.comments") }];
  return (
    <View style={styles.screen}>
      <FormScrollView stickyHeaderIndices={[1]} contentContainerStyle={styles.content}>
        <WorkOrderDetailsHeader title={title} />
        <TabSwitcher tabs={tabs} currentTabIndex={0} onTabChange={onTouch} />
        <WorkOrderStatusButtons currentStatus={status} onChangeStatus={onTouch} />
        <Spacer.LegacyGray />
        <SectionRow label="Assigned To" content="View assignees" onPress={onTouch} />
        {attachments.length > 0 && (
          <>
            <Spacer.LegacyGray />
            <AttachmentsStrip imageAttachments={attachments} onPress={onTouch} />
            <SectionRow label="Description" onPress={onTouch} />
          </>
        )}
        <Spacer.LegacyGray />
        <SectionRow label="Time & Cost Tracking" labelFullWidth onPress={onTouch} />
        <SectionRow label={`${parts} Needed`} content={`Add ${parts}`} onPress={onTouch} />
        <SectionRow label="Time Overview" content="Add Time" onPress={onTouch} />
        <SectionRow label="Cost Overview" content="Add Costs" onPress={onTouch} />
        <Spacer.LegacyGray />
        <SectionRow label="More Info" labelAccent onPress={onTouch} />
      </FormScrollView>
      {status !== IWorkOrderStatus.Done && (
        <View style={styles.footer}>
          <Button
            shadow
            btnStyle="lightTheme"
            icon={ClockIcon}
            text={t("work-orders-details::actions.startTimer")}
            onPress={onTouch}
          />
        </View>
      )}
    </View>
  );
}

const FOOTER_HEIGHT = 80;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: FOOTER_HEIGHT },
  footer: {
    position: "absolute",
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: "row",
    backgroundColor: Colors.backgroundDefault,
    padding: 2 * baseUnit,
  },
});
