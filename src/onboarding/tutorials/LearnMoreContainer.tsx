import { StyleSheet } from "react-native";
import { APP_NAME } from "#/config/constants";
import { useTranslation } from "#/i18n/i18n";
import type { PropsOf } from "#/layouts/screens";
import { BulletPoints } from "#/onboarding/tutorials/BulletPoints";
import { ExplanationPage } from "#/onboarding/tutorials/ExplanationPage";
import { useExistingBulletPoints } from "#/onboarding/tutorials/useExistingBulletPoints";
import { SupportChat } from "#/outside/SupportChat";
import { navigation } from "#/platform/navigation/navigation";
import { baseUnit } from "#/theme/Dimensions";
import { Fonts } from "#/theme/Fonts";
import { NAV_BAR_HEIGHT } from "#/ui/containers/screenHeights";
import { Button } from "#/ui/controls/Button";
import { Touchable } from "#/ui/controls/Touchable";
import { ThemedText } from "#/ui/text/ThemedText";

/** Explains what a list is for that is still empty. */
export function LearnMoreContainer(props: PropsOf<"screens.learnmore">) {
  const { componentId, title, callToAction, onAction } = props;
  const { t } = useTranslation();
  const bulletPoints = useExistingBulletPoints(props);
  return (
    <ExplanationPage
      title={title}
      titleSize={Fonts.sizeHuge}
      topOffset={NAV_BAR_HEIGHT}
      footer={
        <Touchable
          style={styles.contact}
          onPress={() =>
            SupportChat.startConversationWithMessage(`Hi, I'd love to learn more about ${title}.\n`)
          }
        >
          <ThemedText color="textEmphasis" size="Medium">
            {t("actions.contactName", { name: APP_NAME })}
          </ThemedText>
        </Touchable>
      }
    >
      <BulletPoints bulletPoints={bulletPoints} titleColor="textEmphasis" textColor="textDefault" />
      {!!callToAction && (
        <Button
          isFlex={false}
          style={styles.button}
          text={callToAction}
          onPress={async () => {
            await navigation.pop(componentId);
            onAction?.();
          }}
        />
      )}
    </ExplanationPage>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: "center" },
  contact: { padding: 1.5 * baseUnit },
});
