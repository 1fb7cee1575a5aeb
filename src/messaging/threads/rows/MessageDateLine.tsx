/*
 * Renders one small line with the date of a message, preceded by the author's name and a dash if
 * there is an author.
 */
import { StyleSheet } from "react-native";
import { getFullName } from "#/i18n/names";
import { LocalizedDateForSingleMessage } from "#/i18n/shownDates/localizedDates";
import type { MessageAuthor } from "#/messaging/shared/ThreadMessage";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /** Without one the date stands alone. */
  author?: Pick<MessageAuthor, "firstName" | "lastName"> | null;
  createdAt: string;
  showAuthorLastName?: boolean;
}

/**
 * Without an author the `&&` yields null or undefined, which React draws as nothing, so no lone
 * dash is left before the date.
 */
export const MessageDateLine = ({ author, createdAt, showAuthorLastName = true }: Props) => (
  <ThemedText size="Tiny" style={styles.line}>
    {author && `${showAuthorLastName ? getFullName(author) : author.firstName} – `}
    <LocalizedDateForSingleMessage date={createdAt} />
  </ThemedText>
);

const styles = StyleSheet.create({ line: { color: "#8E8E93", marginVertical: 2 } });
