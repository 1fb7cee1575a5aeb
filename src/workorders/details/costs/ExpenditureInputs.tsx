import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { WorkOrderExpenditureForm } from "#/data/store/workOrderExpenditureForm";
import type { AttachmentsUpdate } from "#/data/upload/ClientAttachment";
import { useTranslation } from "#/i18n/i18n";
import { readCents } from "#/i18n/money";
import { limitNumber } from "#/i18n/numbers";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { AccentActionButton } from "#/ui/attachments/AccentActionButton";
import { FileAttachmentUploadRow } from "#/ui/attachments/FileAttachmentUploadRow";
import { offerToSelectFile } from "#/ui/attachments/picking/offerToSelectFile";
import { SAFE_AREA_ADJUSTMENT } from "#/ui/containers/screenHeights";
import { ScrollView } from "#/ui/containers/ScrollView";
import { Spacer } from "#/ui/containers/Spacer";
import { useIsKeyboardVisible } from "#/ui/hooks/useIsKeyboardVisible";
import { useLayout } from "#/ui/hooks/useLayout";
import { ZLKeyboardTypes } from "#/ui/inputs/ZLKeyboardTypes";
import { useActionSheet } from "#/ui/sheets/ActionSheetProvider";
import { BottomSheet } from "#/ui/sheets/BottomSheet";
import { useMaxSheetHeight } from "#/ui/sheets/sheetMeasures";
import { ThemedText } from "#/ui/text/ThemedText";

/** In the currency's main unit. */
const MAX_COST = 20_000_000;
/** The sheet's handle, header and name, the button, and the room around them. */
const FRAME_HEIGHT = 210;
/** Two files. In a smaller window the whole sheet scrolls. */
const LEAST_FILES_HEIGHT = 144;

interface Props extends Pick<WorkOrderExpenditureForm, "cost" | "description" | "clientAttachments"> {
  isCostChanged: boolean;
  onChange: (changes: Partial<WorkOrderExpenditureForm>) => void;
  onUpdateAttachments: (update: AttachmentsUpdate) => void;
}

export function ExpenditureInputs({
  cost,
  isCostChanged,
  description,
  clientAttachments,
  onChange,
  onUpdateAttachments,
}: Props) {
  const { t } = useTranslation();
  const { currencySymbol } = useLocalizationInformation().orgLocalizationInfo.currency;
  const { showActionSheetWithOptions } = useActionSheet();
  const isKeyboardVisible = useIsKeyboardVisible();
  const maxSheetHeight = useMaxSheetHeight();
  const fields = useLayout();
  const files = useRef<ScrollView>(null);
  const filesHeight = maxSheetHeight - SAFE_AREA_ADJUSTMENT - FRAME_HEIGHT - fields.height;

  async function attach() {
    const picked = await offerToSelectFile(showActionSheetWithOptions, {
      includeCameraRoll: true,
      includeFiles: true,
    });
    const added = picked?.attachments ?? [];
    if (added.length > 0) onUpdateAttachments((held) => [...held, ...added]);
  }

  return (
    <>
      <View onLayout={fields.onLayout}>
        <BottomSheet.InputLabel>{t("work-orders-expenditures::cost")}</BottomSheet.InputLabel>
        <BottomSheet.Input
          aria-label={t("work-orders-expenditures::cost")}
          keyboardType={ZLKeyboardTypes.AllNumbers}
          placeholder="0"
          value={cost}
          prepend={<ThemedText color="textDefault" size="Normal">{`${currencySymbol} `}</ThemedText>}
          helpText={
            isCostChanged && readCents(cost) === undefined
              ? t("work-orders-expenditures::enterAValidCost")
              : undefined
          }
          onChangeText={(text) => onChange({ cost: limitNumber(text, MAX_COST, { allowNegative: true }) })}
        />
        <BottomSheet.InputLabel optional>{t("componentLabels.description")}</BottomSheet.InputLabel>
        <BottomSheet.Input
          aria-label={t("componentLabels.description")}
          placeholder={t("placeholders.description")}
          value={description}
          onChangeText={(description) => onChange({ description })}
        />
        <Spacer />
      </View>
      {/* Hidden, but not removed: the rows carry out the uploads. */}
      <View style={isKeyboardVisible && styles.hidden}>
        <ScrollView
          ref={files}
          nestedScrollEnabled
          contentContainerStyle={styles.files}
          style={{ maxHeight: Math.max(filesHeight, LEAST_FILES_HEIGHT) }}
          onContentSizeChange={() => setTimeout(() => files.current?.scrollToEnd(), 100)}
        >
          {clientAttachments.map((file) => (
            <FileAttachmentUploadRow
              key={file.localId}
              clientAttachment={file}
              onUpdateAttachments={onUpdateAttachments}
            />
          ))}
        </ScrollView>
        <AccentActionButton
          text={t("attachments::actions.attachFilesOrPictures")}
          isFlex={false}
          onPress={() => void attach()}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  files: { gap: 10, paddingBottom: 10 },
  hidden: { display: "none" },
});
