import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { getFullName } from "#/i18n/names";
import { LocalizedDateDetails } from "#/i18n/shownDates/localizedDates";
import { Trans } from "#/i18n/Trans";
import { formatMeasure } from "#/meters/formatMeasure";
import { MeterReadingWorkOrderLink } from "#/meters/readings/details/MeterReadingWorkOrderLink";
import type { IMeterReadingDetailsFragment } from "#/meters/readings/MeterReadingDetailsFragment.generated";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { splitAttachments } from "#/ui/attachments/splitAttachments";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { FormScrollView } from "#/ui/containers/FormScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { AttachmentsStrip } from "#/ui/details/AttachmentsStrip";
import { FileAttachmentList } from "#/ui/details/FileAttachmentList";
import { DeletedNotice } from "#/ui/entities/detailsSections";
import { AsyncRefreshControl } from "#/ui/lists/AsyncRefreshControl";
import { NoteBox } from "#/ui/text/NoteBox";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  meterReading: IMeterReadingDetailsFragment;
  onGoToWorkOrder: (workOrderId: number) => void;
}

export function MeterReadingDetailsBody({ meterReading, onGoToWorkOrder }: Props) {
  const { t, labels } = useTexts();
  const { creator, readingWorkOrder } = meterReading;
  const { images: pictures, files } = splitAttachments(meterReading.attachments);

  return (
    <FormScrollView refreshControl={<AsyncRefreshControl />}>
      <DeletedNotice kind="meterReading" archivedAt={meterReading.archivedAt} />
      <View style={styles.header}>
        <ThemedText role="heading" color="textDefault" textAlign="center" style={styles.value}>
          {formatMeasure(meterReading.value, meterReading.meter?.unit)}
        </ThemedText>
        <ThemedText color="textSupporting" size="Normal" textAlign="center">
          <LocalizedDateDetails date={meterReading.createdAt} />
        </ThemedText>
        {meterReading.triggeredWorkOrders.map((link) => (
          <NoteBox
            key={link.id}
            theme="error"
            title={
              <Trans
                i18nKey="meters::readingTriggered"
                values={labels}
                components={{ link: <MeterReadingWorkOrderLink link={link} onPress={onGoToWorkOrder} /> }}
              />
            }
          />
        ))}
      </View>
      <Spacer />
      <View style={styles.origin}>
        {creator && <UserAvatar src={creator.img} size={20} />}
        <ThemedText color="textDefault" size="Normal" style={styles.sentence}>
          {t("meters::readingEntered", labels)}
          {creator && ` ${t("meters::byUserName", { userName: getFullName(creator) })}`}{" "}
          {readingWorkOrder ? (
            <Trans
              i18nKey="meters::inWorkOrder"
              components={{
                link: <MeterReadingWorkOrderLink link={readingWorkOrder} onPress={onGoToWorkOrder} />,
              }}
            />
          ) : (
            t("meters::manually")
          )}
          .
        </ThemedText>
      </View>
      {pictures.length > 0 && <AttachmentsStrip noPaddingTop imageAttachments={pictures} />}
      {files.length > 0 && <FileAttachmentList attachments={files} />}
    </FormScrollView>
  );
}

const block = { padding: 2 * baseUnit, gap: baseUnit, backgroundColor: Colors.backgroundDefault };

const styles = StyleSheet.create({
  header: block,
  value: { fontSize: 35, lineHeight: 53 },
  origin: { ...block, flexDirection: "row", alignItems: "flex-start" },
  sentence: { flex: 1 },
});
