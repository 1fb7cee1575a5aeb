import { StyleSheet, View } from "react-native";
import { APP_NAME } from "#/config/constants";
import { isNetworkError } from "#/data/errors/errorKinds";
import { defaultError } from "#/data/errors/logErrorAndGetMessage";
import { useRetryOnReconnect } from "#/data/useRetryOnReconnect";
import { useTranslation } from "#/i18n/i18n";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  error: Error;
  onRetry: () => void;
}

/** Stands in the place of one section's figures or rows, which would read as "all done" if they were left empty. */
export function QueryFailure({ error, onRetry }: Props) {
  const { t } = useTranslation();
  useRetryOnReconnect(true, onRetry);
  return (
    <View style={styles.box}>
      <ThemedText color="textSupporting" size="Normal" textAlign="center">
        {isNetworkError(error) ? `Couldn't connect to ${APP_NAME}` : defaultError.error}
      </ThemedText>
      <Button text={t("actions.tryAgain")} btnStyle="lightTheme" isFlex={false} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 2 * baseUnit,
    padding: 2 * baseUnit,
  },
});
