import { StyleSheet } from "react-native";
import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";
import { TokenizedTextView } from "#/ui/tokenizedText/TokenizedTextView";

export const EntryDescription = ({ description }: { description?: ITokenizedTextFragment | null }) =>
  description?.text ? (
    <ThemedText style={[ListItemThumbnail.bodyTextStyle, styles.italic]}>
      <TokenizedTextView {...description} />
    </ThemedText>
  ) : null;

const styles = StyleSheet.create({ italic: { fontStyle: "italic" } });
