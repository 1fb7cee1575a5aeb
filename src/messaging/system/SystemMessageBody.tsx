import { StyleSheet, View } from "react-native";
import { getFullName } from "#/i18n/names";
import { getAttachment, isDeleted } from "#/messaging/shared/ThreadMessage";
import { describeMessage } from "#/messaging/system/describeMessage";
import { UserLink } from "#/messaging/system/entityLinks";
import { MessageAttachment } from "#/messaging/system/MessageAttachment";
import { Paragraph } from "#/messaging/system/Paragraph";
import { getMinimumQuantityNotice, getRestockSentence } from "#/messaging/system/partSentences";
import { say, type Words } from "#/messaging/system/wording";
import { MessageDateLine } from "#/messaging/threads/rows/MessageDateLine";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { UserAvatar } from "#/ui/avatars/UserAvatar";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  words: Words;
  prefix?: string;
}

/** A message that links to its work order has its author's picture beside it, and the date below. */
export function SystemMessageBody({ words, prefix }: Props) {
  const { message, link, showsInfos } = words;
  const deleted = isDeleted(message);
  const author = deleted ? undefined : message.author;

  if (message.__typename === "SystemPartRestockedMessage" && "extraData" in message && message.extraData) {
    const { attachments, escalatedTeams } = message.extraData;
    const notice = getMinimumQuantityNotice(escalatedTeams, words);
    return (
      <>
        <Paragraph isDeleted={deleted}>
          {getRestockSentence(message.extraData, author && <UserLink user={author} />, words)}
        </Paragraph>
        {attachments?.map((attachment) => (
          <MessageAttachment key={attachment.id} attachment={attachment} />
        ))}
        {notice && <Paragraph>{notice}</Paragraph>}
      </>
    );
  }

  const { sentence, bubbles } = describeMessage(words);
  const attachment = getAttachment(message);
  const date = showsInfos && <MessageDateLine createdAt={message.createdAt} />;
  const name =
    author &&
    (link ? (
      <ThemedText color="textDefault" weight="SemiBold">
        {getFullName(author)}
      </ThemedText>
    ) : (
      <UserLink user={author} />
    ));

  return (
    <View style={styles.row}>
      {link && <UserAvatar src={message.author?.img} size={32} transparentBackground />}
      <View style={styles.texts}>
        {!link && date}
        <Paragraph isDeleted={deleted}>{say`${name}${name && " "}${prefix}${sentence}`}</Paragraph>
        {attachment && <MessageAttachment attachment={attachment} />}
        {link && date}
        {bubbles?.map(({ text, tint }, index) => (
          <View key={index} style={[styles.bubble, tint && { backgroundColor: Colors[tint] }]}>
            <Paragraph>{text}</Paragraph>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 1.5 * baseUnit },
  texts: { flex: 1 },
  bubble: { marginTop: baseUnit, padding: 1.5 * baseUnit, borderRadius: baseUnit },
});
