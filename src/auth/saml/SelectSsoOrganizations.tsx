import { StyleSheet, View } from "react-native";
import { OnboardingFormLayout } from "#/auth/shared/OnboardingFormLayout";
import { baseUnit } from "#/theme/Dimensions";
import { Button } from "#/ui/controls/Button";
import { ThemedText } from "#/ui/text/ThemedText";

interface Props {
  canSelect: boolean;
  /** How many have been selected. */
  count: number;
  errorText: string;
  onSelect: () => void;
  onJoin: () => void;
}

/** For people whom the identity provider knows but who aren't in any organization yet. */
export const SelectSsoOrganizations = ({ canSelect, count, errorText, onSelect, onJoin }: Props) => (
  <OnboardingFormLayout>
    <OnboardingFormLayout.NotificationSpacer />
    <OnboardingFormLayout.TitleBlock>
      <OnboardingFormLayout.Title textAlign="center">
        {canSelect
          ? "Please select the organization(s) you wish to join:"
          : "You cannot join any organization at the moment. Please contact your manager."}
      </OnboardingFormLayout.Title>
    </OnboardingFormLayout.TitleBlock>
    <View style={styles.buttons}>
      <Button isFlex={false} text="Select organizations" disabled={!canSelect} onPress={onSelect} />
      <Button isFlex={false} text={`Join ${count} organization(s)`} disabled={count === 0} onPress={onJoin} />
    </View>
    {!!errorText && (
      <ThemedText role="alert" color="error" size="Small" weight="SemiBold" textAlign="center">
        {errorText}
      </ThemedText>
    )}
  </OnboardingFormLayout>
);

const styles = StyleSheet.create({
  buttons: { gap: 2 * baseUnit, marginBottom: 2 * baseUnit },
});
