import { StyleSheet, Text } from "react-native";
import type { ITokenizedTextFragment } from "#/data/fragments/TokenizedTextFragment.generated";
import { timeFromNow2 } from "#/i18n/dates";
import { useTranslation } from "#/i18n/i18n";
import { useAtThisMoment } from "#/platform/device/useAtThisMoment";
import { ListItemThumbnail } from "#/ui/lists/ListItemThumbnail";
import { ThemedText } from "#/ui/text/ThemedText";
import { TokenizedTextView } from "#/ui/tokenizedText/TokenizedTextView";

export const EntryDescription = ({ description }: { description?: ITokenizedTextFragment | null }) =>
  description?.text ? (
    <ThemedText style={[ListItemThumbnail.bodyTextStyle, styles.italic]}>
      <TokenizedTextView {...description} />
    </ThemedText>
  ) : null;

/** "3 days ago". */
export function TimeAgo({ date }: { date: string }) {
  const { t, i18n } = useTranslation();
  const distance = useAtThisMoment((now) => timeFromNow2(i18n, date, now));
  return <Text>{t("dates::timeAgo", { time: distance })}</Text>;
}

const styles = StyleSheet.create({ italic: { fontStyle: "italic" } });
