import { RowLineContext } from "#/ui/rows/Rows";
import { use } from "react";
import { StyleSheet } from "react-native";
import { Pressable } from "#/platform/controls/Pressable";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { SystemMessageBody } from "#/messaging/system/SystemMessageBody";
import { useWords } from "#/messaging/system/useWords";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { useBooleanState } from "#/ui/hooks/useBooleanState";

interface Props {
  message: ThreadMessage;
  /** Decides the spacing, and whether lines part the rows: not in a conversation. */
  viewContext?: "bubbleView" | "streamView" | "streamPreview";
  /** The date is shown at first. */
  showInfos?: boolean;
  disableInfoToggle?: boolean;
  /** Names the message's work order, as a link. */
  showParentInfo?: boolean;
  messagePrefix?: string;
}

/** A change as a sentence; in streams of activity also a comment. A tap shows or hides its date. */
export function SystemMessageRow({
  message,
  viewContext = "bubbleView",
  showInfos = false,
  disableInfoToggle = false,
  showParentInfo = false,
  messagePrefix,
}: Props) {
  const hasLine = use(RowLineContext);
  const [showsInfos, , , toggleInfos] = useBooleanState(showInfos);
  const words = useWords(message, showParentInfo, showsInfos);

  return (
    // Not a button for screen readers: they would no longer find the links in it.
    <Pressable
      accessible={false}
      tabIndex={disableInfoToggle ? -1 : 0}
      onPress={disableInfoToggle ? undefined : toggleInfos}
      style={[styles.row, styles[viewContext], hasLine && viewContext !== "bubbleView" && styles.border]}
    >
      <SystemMessageBody words={words} prefix={messagePrefix} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: 2 * baseUnit, paddingBottom: baseUnit },
  bubbleView: { paddingHorizontal: 5 * baseUnit },
  streamView: { paddingHorizontal: baseUnit },
  streamPreview: { paddingHorizontal: 2 * baseUnit, paddingTop: baseUnit },
  border: { borderBottomWidth: 1, borderBottomColor: Colors.borderSubtle },
});
