import { Fragment, type ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { Link } from "#/platform/controls/Link";
import { Colors } from "#/theme/Colors";
import { Fonts } from "#/theme/Fonts";
import { CodeBlockToken } from "#/ui/tokenizedText/CodeBlockToken";
import { EMOJI_ONLY_REGEX } from "#/ui/tokenizedText/emojiOnly";
import { MessageThreadRowFileInternal } from "#/ui/tokenizedText/MessageThreadRowFileInternal";
import { MessageThreadRowPictureOnly } from "#/ui/tokenizedText/MessageThreadRowPictureOnly";
import { WorkOrderLinkCard } from "#/ui/tokenizedText/WorkOrderLinkCard";

/** A text with its links, code, work orders and attachments. Put it into a text element, which gives it its style. */
export function TokenizedTextView({ text, tokens }: ITokenizedTextFragment): ReactNode {
  if (!text || !tokens) return text;
  const [first] = tokens;
  if (tokens.length === 1 && EMOJI_ONLY_REGEX.test(first?.value ?? ""))
    return <Text style={styles.emoji}>{first?.value}</Text>;
  return tokens.map((token, index) => (
    // The index is a safe key: the order of a text never changes, and the same token may occur twice.
    <Fragment key={index}>{renderToken(token)}</Fragment>
  ));
}

function renderToken(token: NonNullable<ITokenizedTextFragment["tokens"]>[number]): ReactNode {
  const value = token.value ?? "";
  switch (token.__typename) {
    case "UrlToken":
      return <Link address={token.url ?? ""}>{token.pretty || value}</Link>;
    case "EmailToken":
      return <Link address={`mailto:${token.email}`}>{value}</Link>;
    case "CodeBlockToken":
      return <CodeBlockToken isInline={token.inline === true}>{value}</CodeBlockToken>;
    case "WorkOrderLinkToken": {
      const access = token.workOrderAccess;
      return access?.workOrder || access?.canAccessOrganization ? (
        <WorkOrderLinkCard workOrderAccess={access} />
      ) : (
        <Link address={token.url ?? ""}>{token.pretty || value}</Link>
      );
    }
    case "AttachmentToken":
      if (token.attachment?.__typename === "ImageAttachment")
        return <MessageThreadRowPictureOnly attachment={token.attachment} />;
      if (token.attachment?.__typename === "FileAttachment")
        return <MessageThreadRowFileInternal attachment={token.attachment} />;
      return null;
    case "RollToken":
      return (
        <Text style={styles.roll}>
          used /roll {token.max} and got {token.roll}
        </Text>
      );
    default:
      return value;
  }
}

const styles = StyleSheet.create({
  emoji: { fontSize: Fonts.sizeVeryHuge },
  roll: { color: Colors.orange },
});
