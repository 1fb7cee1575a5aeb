import { use } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { formatCentsCurrency } from "#/i18n/money";
import { LocalizedDateForSingleMessage } from "#/i18n/shownDates/localizedDates";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { isAndroid } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";
import { baseUnit, borderWidth } from "#/theme/Dimensions";
import { splitAttachments } from "#/ui/attachments/splitAttachments";
import { AttachmentsStrip } from "#/ui/details/AttachmentsStrip";
import { ListItemLayout } from "#/ui/lists/ListItemLayout";
import { RowLineContext } from "#/ui/rows/Rows";
import { ThemedText } from "#/ui/text/ThemedText";
import { getExpenditureTypeKey } from "#/workorders/details/costs/expenditureTypes";
import type { IWorkOrderExpenditureFragment } from "#/workorders/details/costs/WorkOrderExpenditure.generated";
import { EntryDescription } from "#/workorders/details/entries/entryTexts";

const TILE = isAndroid ? 77 : 74;

interface Props {
  expenditure: IWorkOrderExpenditureFragment;
  onPress?: () => void;
}

export function UserWorkOrderExpenditureItem({
  expenditure: { cost, type, createdAt, description, attachments },
  onPress,
}: Props) {
  const hasLine = use(RowLineContext);
  const { t } = useTranslation();
  const localization = useLocalizationInformation();
  const { images, files } = splitAttachments(attachments);
  return (
    <View style={hasLine && styles.border}>
      <RowLineContext value={false}>
        <ListItemLayout style={styles.row} actions={onPress && <ListItemLayout.Chevron />} onPress={onPress}>
          <ThemedText
            color={(cost ?? 0) < 0 ? "textDefault" : "textEmphasis"}
            size="Normal"
            weight="Medium"
            style={styles.title}
          >
            {typeof cost === "number" ? formatCentsCurrency(cost, localization) : ""}
          </ThemedText>
          <ThemedText color="textDefault" size="Small">
            {t(`work-orders-expenditures::expenditures.${getExpenditureTypeKey(type)}`)}
            <ThemedText color="textSupporting">
              {" - "}
              <LocalizedDateForSingleMessage date={createdAt} />
            </ThemedText>
          </ThemedText>
          <EntryDescription description={description} />
        </ListItemLayout>
      </RowLineContext>
      {/* Beside the row's button, not in it: each file is a button of its own. */}
      {images.length + files.length > 0 && (
        <AttachmentsStrip
          imageAttachments={images}
          fileAttachments={files}
          thumbnailSize={{ width: TILE, height: TILE }}
          noPaddingTop
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: baseUnit },
  border: { borderBottomWidth: borderWidth, borderColor: Colors.borderSubtle },
  title: { marginBottom: 4 },
});
