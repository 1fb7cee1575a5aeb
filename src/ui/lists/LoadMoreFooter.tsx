import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { logErrorAndGetMessage } from "#/data/errors/logErrorAndGetMessage";
import { useTranslation } from "#/i18n/i18n";
import { Touchable } from "#/ui/controls/Touchable";
import { Loader } from "#/ui/feedback/Loader";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  hasMore?: boolean | null;
  onFetchMore?: () => Promise<unknown>;
  text?: string;
}

/** The foot of a list: loads the next page when tapped. */
export function LoadMoreFooter({ hasMore, onFetchMore, text }: Props) {
  const { t } = useTranslation();
  const [isLoading, setLoading] = useState(false);
  if (!hasMore || !onFetchMore) return <View />;

  async function load() {
    setLoading(true);
    try {
      await onFetchMore?.();
    } catch (error) {
      logErrorAndGetMessage(error, "fetchMore");
    }
    setLoading(false);
  }

  return (
    <View style={styles.footer}>
      {isLoading ? (
        <Loader size="small" />
      ) : (
        <Touchable onPress={() => void load()} hitSlop={4} style={styles.button}>
          <ThemedText color="textEmphasis" size="Small">
            {text ?? t("common::actions.loadMore")}
          </ThemedText>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { minHeight: 40, alignItems: "center", justifyContent: "center" },
  // The whole strip can be tapped.
  button: {
    alignSelf: "stretch",
    minHeight: 40,
    paddingHorizontal: 16,
    alignItems: "center",
    justifyContent: "center",
  },
});
