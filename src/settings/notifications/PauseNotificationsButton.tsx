import { StyleSheet } from "react-native";
import { useTranslation } from "#/i18n/i18n";
import { usePauseNotifications } from "#/settings/shared/usePauseNotifications";
import { baseUnit } from "#/theme/Dimensions";
import { PaddedContainer } from "#/ui/containers/PaddedContainer";
import { Button } from "#/ui/controls/Button";
import { PauseNotificationsIcon, ResumeNotificationsIcon } from "#/ui/icons/settings";
import { ThemedText } from "#/ui/text/ThemedText";

export function PauseNotificationsButton() {
  const { t } = useTranslation();
  const { notificationState, notificationsAreEnabled, showPauseNotificationsOptions } =
    usePauseNotifications();
  const action = notificationsAreEnabled ? "pauseNotifications" : "resumeNotifications";
  return (
    <PaddedContainer style={styles.block}>
      <Button
        text={t(`account-settings::notifications.${action}`)}
        icon={notificationsAreEnabled ? PauseNotificationsIcon : ResumeNotificationsIcon}
        btnStyle="lightTheme"
        isFlex={false}
        isNewStyling
        onPress={showPauseNotificationsOptions}
      />
      {notificationState.message !== undefined && (
        <ThemedText color="textSupporting" size="Small" textAlign="center">
          {notificationState.message}
        </ThemedText>
      )}
    </PaddedContainer>
  );
}

const styles = StyleSheet.create({ block: { gap: baseUnit, marginBottom: baseUnit } });
