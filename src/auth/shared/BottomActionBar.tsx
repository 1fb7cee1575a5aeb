import { StyleSheet, View } from "react-native";
import { MAX_COLUMN_WIDTH } from "#/auth/shared/columnWidth";
import { TermsAndPrivacyNotice } from "#/auth/shared/TermsAndPrivacyNotice";
import { Colors } from "#/theme/Colors";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";

interface Props {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  loading?: boolean;
  /** How far the person has come, in percent. Without it, or at 0, there is no progress line. */
  percentageComplete?: number;
  showTerms?: boolean;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
}

/** The bar at the bottom edge of a sign-in or onboarding page, with its main button. */
export function BottomActionBar({
  text,
  onPress,
  disabled,
  loading,
  percentageComplete,
  showTerms,
  secondaryButtonText = "",
  onSecondaryButtonPress,
}: Props) {
  return (
    <View>
      {showTerms && <TermsAndPrivacyNotice />}
      {!!percentageComplete && (
        <View
          role="progressbar"
          aria-label={`${percentageComplete}%`}
          aria-valuenow={percentageComplete}
          aria-valuemin={0}
          aria-valuemax={100}
          style={styles.track}
        >
          <View style={[styles.progress, { width: `${percentageComplete}%` }]} />
        </View>
      )}
      <View style={styles.row}>
        <Button
          isNewStyling
          text={text}
          onPress={onPress}
          disabled={disabled}
          loading={loading}
          style={styles.button}
        />
      </View>
      {onSecondaryButtonPress && (
        <View style={[styles.row, styles.secondRow]}>
          <Button
            isNewStyling
            noBorder
            btnStyle="lightTheme"
            text={secondaryButtonText}
            onPress={onSecondaryButtonPress}
            style={styles.button}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, backgroundColor: Colors.lightGray },
  progress: { height: 4, backgroundColor: Colors.accent },
  row: { flexDirection: "row", justifyContent: "center", padding: 2 * baseUnit },
  secondRow: { paddingTop: 0 },
  button: { maxWidth: MAX_COLUMN_WIDTH },
});
