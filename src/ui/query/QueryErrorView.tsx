import { StyleSheet, View } from "react-native";
import { APP_NAME } from "#/config/constants";
import { isAuthorizationError, isNetworkError, sessionExpired } from "#/data/errors/errorKinds";
import { defaultError } from "#/data/errors/logErrorAndGetMessage";
import { signInAgain } from "#/data/errors/signInAgain";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  error?: Error;
  onRefetch: () => void;
  onLogout: () => void;
}

export function QueryErrorView({ error, onRefetch, onLogout }: Props) {
  if (isAuthorizationError(error))
    return (
      <View style={styles.view}>
        <ThemedText role="alert" color="error" size="Normal" weight="SemiBold">
          {sessionExpired}
        </ThemedText>
        <View style={styles.row}>
          <Button text="Sign Out" onPress={signInAgain} />
        </View>
      </View>
    );

  return (
    <View style={styles.view}>
      <ThemedText role="alert" color="important" size="Normal" weight="SemiBold">
        {error && isNetworkError(error) ? `Couldn't connect to ${APP_NAME}` : defaultError.error}
      </ThemedText>
      <View style={styles.row}>
        <Button text="Try reloading" onPress={onRefetch} />
      </View>
      <ThemedText color="textSupporting" size="Normal">
        Make sure you are connected to the internet.
      </ThemedText>
      <Touchable hitSlop={4} onPress={onLogout}>
        <ThemedText color="textSupporting" size="Normal">
          If this error persists, you might want to{" "}
          <ThemedText style={styles.link}>{"sign\u00a0out"}</ThemedText> and sign in again.
        </ThemedText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, gap: 2 * baseUnit, padding: 2 * baseUnit },
  row: { flexDirection: "row" },
  link: { textDecorationLine: "underline" },
});
