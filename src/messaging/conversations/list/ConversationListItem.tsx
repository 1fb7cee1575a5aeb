import { StyleSheet, Text, View } from "react-native";
import type { PendingMessage, PendingMessageStatus } from "#/data/store/pendingMessages";
import { formatForConversationSummary } from "#/i18n/dates";
import { useTranslation } from "#/i18n/i18n";
import { useLocalizationInformation } from "#/i18n/useLocalizationInformation";
import { ConversationThumbnail } from "#/messaging/conversations/ConversationThumbnail";
import type { IConversationListConversationFragment } from "#/messaging/conversations/list/ConversationListConversation.generated";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { Colors } from "#/theme/Colors";
import { ThumbnailDot } from "#/ui/avatars/Thumbnail";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  conversation: IConversationListConversationFragment;
  pendingMessages?: readonly PendingMessage[];
  onPress: () => void;
}

export function ConversationListItem({ conversation, pendingMessages = [], ...row }: Props) {
  const { t } = useTranslation();
  const { dateFormatLocale } = useLocalizationInformation().userLocalizationInfo;
  const { displayName, excerpt, lastModified, isUnreadForMe } = conversation;
  const changedAt = useAtThisMoment((now) =>
    lastModified ? formatForConversationSummary(lastModified, now, dateFormatLocale) : "",
  );
  const has = (wanted: PendingMessageStatus) => pendingMessages.some(({ status }) => status === wanted);

  function getBody() {
    if (has("ERRORED"))
      return <ThemedText color="error">{t("conversations::listItem.failedToSend")}</ThemedText>;
    if (!has("UPLOADING") && !has("SENDING")) return excerpt || t("conversations::listItem.sendThem");
    return (
      <>
        {t("conversations::listItem.you")}
        <Text style={styles.sending}>{t("conversations::listItem.sending")}</Text>
      </>
    );
  }

  return (
    <ListItemThumbnail
      {...row}
      title={displayName}
      dot={isUnreadForMe ? ThumbnailDot.UNREAD : ThumbnailDot.NONE}
      renderThumbnail={(size) => (
        <>
          <ConversationThumbnail
            team={conversation.team}
            thumbnailImages={conversation.thumbnailImages}
            size={size}
          />
          {isUnreadForMe && <View role="img" aria-label="Unread" style={styles.dot} />}
        </>
      )}
      renderTitleSuffix={(emphasis) =>
        !!changedAt && (
          <ThemedText color="textSupporting" size="Small" style={emphasis}>
            {changedAt}
          </ThemedText>
        )
      }
      renderBody={(emphasis) => (
        <Text numberOfLines={2} style={[ListItemThumbnail.bodyTextStyle, emphasis]}>
          {getBody()}
        </Text>
      )}
    />
  );
}

const styles = StyleSheet.create({
  sending: { fontStyle: "italic" },
  dot: {
    position: "absolute",
    top: 0,
    left: 0,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: Colors.accent,
  },
});
