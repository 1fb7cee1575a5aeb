/*
 * Draws the top of a conversation from a query of its own: the thumbnail, the name and, for some
 * types, a second line that says what kind it is. The platform decides the colour, weight, sizes
 * and width, and the conversation's type decides the second line. A tap pushes the details onto
 * the screen named by `parentId`.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useZLQuery } from "#/data/graphql/useZLQuery";
import { IConversationType } from "#/data/schema.generated";
import { useTexts } from "#/i18n/entityLabels";
import { getConversationDetails } from "#/layouts/conversations";
import type { ScreenProps } from "#/layouts/screens";
import { ConversationThumbnail } from "#/messaging/conversations/ConversationThumbnail";
import { ConversationTitleQueryDocument } from "#/messaging/conversations/thread/ConversationTitleQuery.generated";
import { isAndroid } from "#/platform/device/device";
import { navigation } from "#/platform/navigation/navigation";
import { baseUnit } from "#/theme/Dimensions";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

type Props = ScreenProps["topbar.conversation.header"];

/** The picture and name above a conversation; they lead to its details. */
export function ConversationHeaderTitle({ parentId, conversationId }: Props) {
  const { t, labels } = useTexts();
  const { width } = useWindowDimensions();
  // With `cache-first`, a title that is already in the cache shows without waiting for the
  // network.
  const { data, previousData } = useZLQuery(ConversationTitleQueryDocument, {
    fetchPolicy: "cache-first",
    variables: { id: conversationId },
  });
  // If the person is taken out of the group, the open thread stays, and its title with it.
  const conversation = data?.conversation ?? previousData?.conversation;
  // Nothing is drawn until there has been an answer with a conversation in it.
  if (!conversation) return null;

  // Direct messages and the conversation of the whole team get no second line. Of the others, a
  // group has its own text, and the rest use the team text with the label for a team filled in.
  const { type, displayName, thumbnailImages, isAllTeam, team } = conversation;
  const color = isAndroid ? "textInverted" : "textDefault";

  // Outside Android the row has a set width: a window 390 wide gives 390 - 56 = 334. The hook for
  // the window's size renders this again when that changes, as on a rotation. The thumbnail is
  // given the team only if the team has no picture of its own.
  return (
    <Touchable
      style={[styles.row, !isAndroid && { width: width - 56 }]}
      onPress={() => void navigation.push(parentId, getConversationDetails({ conversationId }))}
    >
      <ConversationThumbnail
        team={team?.img ? null : team}
        thumbnailImages={thumbnailImages}
        size={isAndroid ? 40 : 34}
      />
      <View style={styles.texts}>
        <ThemedText
          color={color}
          size="Normal"
          weight={isAndroid ? "Normal" : "Medium"}
          textAlign="left"
          numberOfLines={1}
        >
          {displayName}
        </ThemedText>
        {type !== IConversationType.Dm && !isAllTeam && (
          <ThemedText color={color} size="Smaller" textAlign="left" numberOfLines={1}>
            {type === IConversationType.Group
              ? t("conversations::chat.groupTitle")
              : t("conversations::chat.teamTitle", { team: labels.team })}
          </ThemedText>
        )}
      </View>
    </Touchable>
  );
}

/**
 * Both the row and its texts may shrink, so that a long name is cut off within its one line
 * instead of running past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: baseUnit, flexShrink: 1 },
  texts: { flexShrink: 1 },
});
