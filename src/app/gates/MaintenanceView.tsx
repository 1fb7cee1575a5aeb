/*
 * Draws the maintenance screen from its props alone and keeps no state. While the service is down
 * it shows the notice, an optional message, the expected time and a button for a manual check.
 * Once restored is set, a single success text takes the place of all that below the logo.
 */
import { StyleSheet, View } from "react-native";
import { GateNotice, LogoHeader } from "#/app/gates/gateParts";
import { OnboardingScrollContainer } from "#/auth/shared/OnboardingScrollContainer";
import { LocalizedTimeFromNow } from "#/i18n/shownDates/localizedDates";
import { baseUnit } from "#/theme/Dimensions";
import { Spacer } from "#/ui/containers/Spacer";
import { Button } from "#/ui/controls/Button";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  /**
   * While true, the button is disabled, shows its loading state and changes its label, so a tap
   * can't ask for another check.
   */
  checkingStatus: boolean;
  /** When the service should be back, while that lies ahead. */
  eta?: string;
  /**
   * Null, undefined and an empty string all leave out the paragraph together with its spacer.
   */
  message?: string | null;
  /**
   * This also removes the button, so nobody can start a check during the redirect.
   */
  restored: boolean;
  /**
   * Called on a tap without awaiting anything; progress comes back through checkingStatus.
   */
  onCheckStatus: () => void;
}

/**
 * With an eta the sentence reads "should resume in" and the relative time; without one it reads
 * "should resume shortly".
 */
export function MaintenanceView({ checkingStatus, eta, message, restored, onCheckStatus }: Props) {
  return (
    <OnboardingScrollContainer>
      <LogoHeader />
      {restored ? (
        <ThemedText color="success" size="Normal" weight="Medium" textAlign="center" role="status">
          Maintenance is now complete, redirecting you to the main screen…
        </ThemedText>
      ) : (
        <>
          <GateNotice>Zelmorant is under maintenance and we apologize for the inconvenience.</GateNotice>
          <Spacer />
          {!!message && (
            <>
              <ThemedText size="Normal" lineHeightMultiple={1.4}>
                {message}
              </ThemedText>
              <Spacer />
            </>
          )}
          <ThemedText size="Normal" lineHeightMultiple={1.4}>
            The service should resume{" "}
            {eta ? (
              <>
                in <LocalizedTimeFromNow date={eta} />
              </>
            ) : (
              "shortly"
            )}
            . We are periodically checking the status to bring you back to the app as soon as everything is
            ready, but you can tap the button below to force a manual check.
          </ThemedText>
          <Spacer />
          <View style={styles.button}>
            <Button
              btnStyle="theme"
              text={checkingStatus ? "Checking Status…" : "Check Status"}
              loading={checkingStatus}
              disabled={checkingStatus}
              onPress={onCheckStatus}
            />
          </View>
        </>
      )}
    </OnboardingScrollContainer>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: "row", marginTop: baseUnit },
});
