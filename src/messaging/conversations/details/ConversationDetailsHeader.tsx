import { StyleSheet, View } from "react-native";
import { useTexts } from "#/i18n/entityLabels";
import { ConversationThumbnail } from "#/messaging/conversations/ConversationThumbnail";
import type { ConversationDetails } from "#/messaging/conversations/details/useConversationDetailsQuery";
import { isAndroid } from "#/platform/device/device";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { EditPencilIcon } from "#/ui/icons/actions";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  conversation: ConversationDetails;
  onGoToEdit?: () => void;
}

export function ConversationDetailsHeader({ conversation, onGoToEdit }: Props) {
  const { t, labels } = useTexts();
  const { type, team, thumbnailImages, displayName, isAllTeam } = conversation;
  const kinds: Record<string, string> = {
    DM: t("conversations::chat.private"),
    TEAM: t("conversations::chat.teamOnly", { team: labels.team }),
  };

  return (
    <View style={styles.header}>
      <Touchable
        aria-label={t("conversations::actions.editGroupInfo")}
        style={styles.picture}
        onPress={onGoToEdit}
      >
        <ConversationThumbnail team={team} thumbnailImages={thumbnailImages} size={isAndroid ? 88 : 56} />
        {onGoToEdit && (
          <View style={styles.pencil}>
            <EditPencilIcon size={18} fill={Colors.white} />
          </View>
        )}
      </Touchable>
      <ThemedText role="heading" color="textDefault" size="Big" weight="SemiBold" numberOfLines={1}>
        {displayName}
      </ThemedText>
      {!isAllTeam && (
        <ThemedText color="textSupporting" size="Small">
          {kinds[type] ?? t("conversations::chat.group")}
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: "center", gap: baseUnit / 2, padding: 3 * baseUnit },
  picture: { marginBottom: baseUnit },
  pencil: {
    position: "absolute",
    right: -baseUnit,
    bottom: -baseUnit / 2,
    width: 35,
    height: 35,
    borderRadius: 18,
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.accent,
    alignItems: "center",
    justifyContent: "center",
  },
});
