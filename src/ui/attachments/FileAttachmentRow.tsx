import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import { isLinkMime } from "#/data/upload/mimeTypes";
import { useTranslation } from "#/i18n/i18n";
import { logger } from "#/outside/logger";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { FileRow } from "#/ui/attachments/FileRow";
import { getFileExtension } from "#/ui/attachments/getFileExtension";
import { Touchable } from "#/ui/controls/Touchable";
import { RemoveButtonIconGray } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** The stored attachment, if there is one. Only for error reports. */
  attachment?: object | null;
  mimeType?: string | null;
  fileName?: string | null;
  isDisabled?: boolean;
  /** Stands in a horizontal strip. */
  isInlineMode?: boolean;
  helpMessage?: string;
  /** Replaces `helpMessage`. */
  warningMessage?: string;
  onPress?: () => void;
  onRemove?: () => void;
}

export function FileAttachmentRow(props: Props) {
  const { mimeType, fileName, isInlineMode = false, helpMessage, warningMessage } = props;
  const { t } = useTranslation();

  const report = useEffectEvent(() => logger.error("Missing filename in attachment", props));
  useEffect(() => {
    if (!fileName) report();
  }, [fileName]);

  return (
    <FileRow
      badge={isLinkMime(mimeType) ? "WEB" : (getFileExtension(fileName) ?? "")}
      isDisabled={props.isDisabled}
      onPress={props.onPress}
      action={
        props.onRemove && (
          <Touchable
            aria-label={[t("actions.remove"), fileName].filter(Boolean).join(" ")}
            style={styles.remove}
            onPress={props.onRemove}
          >
            <RemoveButtonIconGray />
          </Touchable>
        )
      }
    >
      <ThemedText
        color="textDefault"
        size="Small"
        weight="Medium"
        numberOfLines={1}
        style={isInlineMode && styles.inlineName}
      >
        {fileName}
      </ThemedText>
      {(warningMessage || helpMessage) && (
        <ThemedText color="textSupporting" size="VerySmall" style={!!warningMessage && styles.warning}>
          {warningMessage || helpMessage}
        </ThemedText>
      )}
    </FileRow>
  );
}

const styles = StyleSheet.create({
  inlineName: { maxWidth: 20 * baseUnit },
  warning: { color: Colors.important },
  remove: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
});
