import { Rows } from "#/ui/rows/Rows";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { SystemMessageRow } from "#/messaging/shared/SystemMessageRow";
import type { ThreadMessage } from "#/messaging/shared/ThreadMessage";
import { cardStyle } from "#/overview/page/cardStyle";
import { OverviewSection } from "#/overview/page/OverviewSection";
import { QueryFailure } from "#/overview/page/QueryFailure";
import { baseUnit } from "#/theme/Dimensions";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  loading: boolean;
  error?: Error;
  messages: readonly ThreadMessage[];
  onRetry: () => void;
}

export function OverviewRecentActivity({ loading, error, messages, onRetry }: Props) {
  const { t } = useTranslation();
  return (
    <OverviewSection title={t("overview::recentActivity")}>
      <View style={styles.card}>
        <Rows>
          {messages.map((message) => (
            <SystemMessageRow
              key={message.id}
              message={message}
              viewContext="streamView"
              showInfos
              showParentInfo
              disableInfoToggle
            />
          ))}
        </Rows>
        {error && !loading && <QueryFailure error={error} onRetry={onRetry} />}
        {!error && !loading && messages.length === 0 && (
          <ThemedText color="textSupporting" size="Small" textAlign="center" style={styles.spaced}>
            {t("activity-stream::noActivity")}
          </ThemedText>
        )}
        {loading && <Loader style={styles.spaced} />}
      </View>
    </OverviewSection>
  );
}

const styles = StyleSheet.create({
  card: { ...cardStyle, marginHorizontal: 2 * baseUnit, marginBottom: 2 * baseUnit },
  spaced: { margin: 2 * baseUnit },
});
